import { errorCodes, Refusal } from './Refusal.ts';

/** Refuses what is no telephone number, and those that end in 444 for whoever wants to see a refusal. */
export function requirePhoneNumber(number: string): string {
  if (!/^\+?\d{6,15}$/.test(number.replace(/\s/g, '')) || number.endsWith('444')) {
    throw new Refusal(422, 'The number is refused', errorCodes.invalidEntity, [
      { field: 'phone', code: errorCodes.invalidParameter },
    ]);
  }
  return number.replace(/\s/g, '');
}
