/*
 * Posts crash reports from the browser as Sentry envelopes with plain `fetch`. When `init` brings
 * the options, `createCrashService` runs the function given to it here and passes the waiting
 * calls on to the client that it returns. A report becomes an event, is held against the ignored
 * errors and denied addresses, goes through `beforeSend` and is then posted. Tags and user live in
 * the closure and are read at capture, so a change to them shows only in later reports.
 */
import { cryptography } from '@/device/cryptography';
import { type CrashClient, createCrashService } from './createCrashService';
import { parseStack } from './parseStack';
import type { CrashReport, CrashServiceOptions } from './types';

type User = Parameters<CrashClient['setUser']>[0];

/** The intake of "https://KEY@HOST/PREFIX/PROJECT". */
function intakeOf(dsn: string): string {
  const { protocol, host, pathname, username } = new URL(dsn);
  // The last part of the path is the project and the rest the prefix: "/crash/1" gives "/crash"
  // and "1", while "/1" gives an empty prefix and "1".
  const [, prefix = '', project = ''] = /^(.*)\/([^/]+)\/?$/.exec(pathname) ?? [];
  return `${protocol}//${host}${prefix}/api/${project}/envelope/?sentry_key=${username}&sentry_version=7`;
}

const matches = (text: string, patterns: ReadonlyArray<string | RegExp>) =>
  patterns.some((pattern) => (typeof pattern === 'string' ? text.includes(pattern) : pattern.test(text)));

/**
 * JSON would write a plain Error as `{}`, because its message isn't enumerable and its name is
 * inherited.
 */
const plain = (_name: string, value: unknown) =>
  value instanceof Error ? { name: value.name, message: value.message } : value;

/** A report whose additions can't be written down, such as records that hold themselves, goes without them. */
function write(event: Record<string, unknown>): string {
  try {
    return JSON.stringify(event, plain);
  } catch {
    return JSON.stringify({ ...event, extra: undefined }, plain);
  }
}

/** The service's own kit weighs more than the rest of the first page together; explicit reports need little of it. */
export const crashService = createCrashService(async (options: CrashServiceOptions) => {
  const intake = intakeOf(options.dsn);
  const tags: Record<string, string | undefined> = {};
  let user: User = null;

  const eventOf = ({ error, extra, fingerprint, level = 'error', tags: ownTags }: CrashReport) => {
    // A thrown text or other value that isn't an Error is reported under the name 'Error', without
    // frames.
    const { name, message, stack = '' } = error instanceof Error ? error : { name: 'Error', message: String(error) };
    return {
      event_id: cryptography.uuid().replaceAll('-', ''),
      timestamp: Date.now() / 1000,
      platform: 'javascript',
      environment: options.environment,
      release: options.release,
      level,
      fingerprint,
      tags: { ...tags, ...ownTags },
      extra,
      user: user ?? undefined,
      exception: { values: [{ type: name, value: message, stacktrace: { frames: parseStack(stack) } }] },
    };
  };

  return {
    capture: (report) => {
      const event = eventOf(report);
      const [thrown] = event.exception.values;
      if (matches(`${thrown?.type}: ${thrown?.value}`, options.ignoreErrors)) return;
      // `parseStack` puts the innermost call last, so this tests the script that threw. Without
      // frames an empty text is tested.
      if (matches(thrown?.stacktrace.frames.at(-1)?.filename ?? '', options.denyUrls ?? [])) return;
      const approved = options.beforeSend(event, report.error);
      if (!approved) return;
      const header = JSON.stringify({ event_id: event.event_id, sent_at: new Date().toISOString() });
      const body = `${header}\n{"type":"event"}\n${write(approved)}`;
      // Nobody waits for the post, and a failed one is dropped without a retry.
      fetch(intake, { method: 'POST', body, credentials: 'omit' }).catch(() => undefined);
    },
    setTag: (name, value) => {
      // A tag's own value in a report wins over this one. Undefined takes the tag out of what is
      // sent, since JSON omits it.
      tags[name] = value;
    },
    setUser: (next) => {
      user = next;
    },
  };
});
