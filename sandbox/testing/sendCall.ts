/*
 * Sends one HTTP call to a running sandbox for a test. When an account is given, logIn runs first
 * and its token goes out as the bearer header.
 */
import { logIn } from './logIn.ts';

type Options = { body?: unknown; headers?: Record<string, string> };

/** Sends "METHOD path" as a demo account, or as a guest without one. */
export async function sendCall(origin: string, call: string, account?: string, { body, headers }: Options = {}) {
  // The string splits at spaces, so a path containing one would lose its tail.
  const [method, path] = call.split(' ');
  const answer = await fetch(origin + path, {
    method,
    headers: {
      'Content-Type': 'application/json',
      'X-Tarvelino-Application-Platform': 'android',
      'X-Tarvelino-Client-Fingerprint': 'fingerprint',
      'X-Tarvelino-Client-Session-ID': 'session',
      ...(account !== undefined && { Authorization: `Bearer ${await logIn(origin, account)}` }),
      ...headers,
    },
    body: JSON.stringify(body),
  });
  // Read as text first, because JSON.parse throws on an empty body.
  const content = await answer.text();
  return { status: answer.status, headers: answer.headers, json: content === '' ? null : JSON.parse(content) };
}
