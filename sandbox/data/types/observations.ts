import type { Instant } from './primitives.ts';

/** What the server saw and sent: a test reads it through the control surface. */
export type Observations = {
  calls: Call[];
  /** Calls of paths that nobody serves: the app has a wrong address. */
  unknownCalls: Call[];
  events: unknown[];
  crashReports: unknown[][];
  mails: Mail[];
  verificationCodes: { phoneNumber: string; code: string; sentAt: Instant }[];
  activities: { userId: number; name: string; subjectId: string | null; at: Instant }[];
  feedback: { userId: number; kind: 'app' | 'user'; content: unknown; at: Instant }[];
};

export type Call = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
};

export type Mail = {
  kind: 'confirm-email' | 'magic-link' | 'reset-password' | 'review-survey';
  to: string;
  link: string | null;
  sentAt: Instant;
};

/** An answer that takes the place of an endpoint's own. */
export type Fault = {
  method?: string;
  /** A path, in which "*" stands for any text. */
  path: string;
  /** Only calls of this name: all documents of the merchant's inbox share one path. */
  operationName?: string;
  /** How many calls it hits; once without a number. */
  times?: number;
  /** 200 beside a body alone, for an answer that only says the wrong thing. */
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** Breaks the connection off without an answer. */
  drop?: boolean;
};
