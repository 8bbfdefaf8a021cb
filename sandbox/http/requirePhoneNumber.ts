import { errorCodes, Refusal } from './Refusal.ts';

/** Refuses what is no telephone number, and those that end in 444 for whoever wants to see a refusal. */
export function requirePhoneNumber(number: string): string {
  const plain = number.replace(/\s/g, '');
  if (!/^\+?\d{6,15}$/.test(plain) || plain.endsWith('444')) {
    throw new Refusal(422, 'The number is refused', errorCodes.invalidEntity, [
      { field: 'phone', code: errorCodes.invalidParameter },
    ]);
  }
  return plain;
}
