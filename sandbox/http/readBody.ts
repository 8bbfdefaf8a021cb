import type { Call } from './Area.ts';
import { errorCodes, Refusal } from './Refusal.ts';
import type { Reader } from './readers.ts';

/** The call's JSON body, or a refusal that names the first wrong member. */
export async function readBody<Body>(call: Call, read: Reader<Body>): Promise<Body> {
  const contentType = call.req.header('Content-Type') ?? '';
  if (!contentType.startsWith('application/json')) {
    throw new Refusal(400, 'The body is not announced as JSON', errorCodes.invalidJson);
  }
  let body: unknown;
  try {
    body = await call.req.json();
  } catch {
    throw new Refusal(400, 'The body is not JSON', errorCodes.invalidJson);
  }
  return read(body, '');
}
