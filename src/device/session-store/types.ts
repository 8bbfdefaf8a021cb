/** Texts by name that live as long as the running app. */
export type SessionStore = {
  get(name: string): string | null;
  set(name: string, text: string): void;
  remove(name: string): void;
  clear(): void;
};
