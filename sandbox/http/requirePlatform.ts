import type { Call } from './Area.ts';
import { errorCodes, Refusal } from './Refusal.ts';

/** Some work depends on the phone that asks: the form of a text message, the store in which a pack is sold. */
export function requirePlatform(call: Call): void {
  if (!/^(android|ios)$/.test(call.req.header('X-Tarvelino-Application-Platform') ?? '')) {
    throw new Refusal(400, 'The platform of the app is missing', errorCodes.missingParameter);
  }
}
