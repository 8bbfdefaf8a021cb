/*
 * Sends and checks the one code that the phone verifications share. sendCode delivers nothing but
 * notes the code among the observations, where it can be read, and requireRightCode returns
 * quietly for the right code and throws for another.
 */
import type { Call } from '../../http/Area.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { record, text } from '../../http/readers.ts';
import { requirePlatform } from '../../http/requirePlatform.ts';
import { currentInstant } from '../../state/currentTime.ts';

/** What every text message says. */
const rightCode = '1234';

/** No message reaches numbers that end in 222. */
export function sendCode(call: Call, phoneNumber: string): void {
  requirePlatform(call);
  // Throwing before the push keeps a message that failed out of the observations.
  if (phoneNumber.endsWith('222')) throw new Refusal(500, 'The message can’t be sent');
  const { state } = call.var;
  state.observations.verificationCodes.push({ phoneNumber, code: rightCode, sentAt: currentInstant(state) });
}

/** `wrongStatus` is how the page that asks recognizes a wrong code. */
export async function requireRightCode(call: Call, wrongStatus: 403 | 422): Promise<void> {
  const { verificationCode } = await readBody(call, record({ verificationCode: text }));
  // This must come before the comparison below, which would answer it as an ordinary wrong code.
  if (verificationCode === '0500') throw new Refusal(500, 'The code asks for a failure');
  if (verificationCode !== rightCode) {
    throw new Refusal(wrongStatus, 'The code is wrong', errorCodes.invalidEntity, [
      { field: 'verificationCode', code: errorCodes.invalidParameter },
    ]);
  }
}
