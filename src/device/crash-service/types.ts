export type CrashLevel = 'fatal' | 'error' | 'warning' | 'info' | 'debug';

export type CrashReport = {
  error: unknown;
  extra?: Record<string, unknown>;
  fingerprint?: readonly string[];
  level?: CrashLevel;
  tags?: Record<string, string>;
};

export type CrashServiceOptions = {
  dsn: string;
  environment: string;
  release: string;
  /** Lets the service's kit tell on the console what it does. */
  debug: boolean;
  maxBreadcrumbs: number;
  ignoreErrors: ReadonlyArray<string | RegExp>;
  /** Keeps back errors raised by scripts from these addresses. */
  denyUrls?: ReadonlyArray<string | RegExp>;
  /** Sees every report last; null keeps it back. */
  beforeSend: (event: Record<string, unknown>, original: unknown) => Record<string, unknown> | null;
};

/** The service that collects crash reports. Never fails towards its caller. */
export type CrashService = {
  init(options: CrashServiceOptions): void;
  capture(report: CrashReport): Promise<void>;
  setTag(name: string, value: string | undefined): void;
  setUser(user: ({ id: string } & Record<string, unknown>) | null): void;
};
