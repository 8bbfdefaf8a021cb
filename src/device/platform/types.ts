/** What the app runs on. The browser answers "android" unless a setting makes it "ios": it runs the phone variant. */
export type Platform = {
  os: 'android' | 'ios' | 'web';
  osVersion: string;
  /** Android's API level; absent elsewhere. */
  apiLevel?: number;
  hasWindow: boolean;
};
