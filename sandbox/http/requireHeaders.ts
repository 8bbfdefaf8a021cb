import type { Call } from './Area.ts';
import { errorCodes, Refusal } from './Refusal.ts';

/** For headers that the app sends with some calls only, and could forget. */
export function requireHeaders(call: Call, ...names: string[]): void {
  const missing = names.find((name) => call.req.header(name) === undefined);
  if (missing !== undefined) throw new Refusal(400, `The header ${missing} is missing`, errorCodes.missingParameter);
}
