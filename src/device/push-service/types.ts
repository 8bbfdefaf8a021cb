export type PushDevice = { permitted: boolean; subscribed: boolean; userId: string | null };

/** Push messages and the permission to show them. */
export type PushService = {
  start(options: { appId: string; verbose: boolean; onOpen: (link: string | null) => void }): void;
  /** Null where no messages arrive. */
  device(): Promise<PushDevice | null>;
  setEmail(email: string): Promise<void>;
  forgetEmail(email: string): Promise<void>;
  permission(): Promise<'granted' | 'denied' | 'blocked' | 'unavailable'>;
  requestPermission(): Promise<'granted' | 'denied' | 'blocked' | 'unavailable'>;
};
