import type { CrashReport, CrashService, CrashServiceOptions } from './types';

export type CrashClient = {
  capture(report: CrashReport): void;
  setTag(name: string, value: string | undefined): void;
  setUser(user: ({ id: string } & Record<string, unknown>) | null): void;
};

/**
 * Takes calls from the first moment on and passes them on, in order, once the client stands. Without an address to
 * report to, or when the client can't start, they vanish.
 */
export function createCrashService(connect: (options: CrashServiceOptions) => Promise<CrashClient>): CrashService {
  let start: (client: Promise<CrashClient | null> | null) => void = () => undefined;
  const client = new Promise<CrashClient | null>((resolve) => {
    start = resolve;
  });
  const tell = (message: (ready: CrashClient) => void) => {
    client.then((ready) => ready && message(ready)).catch(() => undefined);
  };
  return {
    init: (options) => start(options.dsn === '' ? null : connect(options).catch(() => null)),
    capture: async (report) => tell((ready) => ready.capture(report)),
    setTag: (name, value) => tell((ready) => ready.setTag(name, value)),
    setUser: (user) => tell((ready) => ready.setUser(user)),
  };
}
