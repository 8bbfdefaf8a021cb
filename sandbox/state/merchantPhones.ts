import type { PhoneType } from '../data/types/accounts.ts';
import type { MerchantPhone } from '../data/types/merchants.ts';
import { plainPhoneNumber } from './phoneNumbers.ts';

/** The kind of line, by how numbers begin in Italy; those that end in 111 belong to none. */
export function typeOfPhone(number: string): PhoneType {
  const plain = plainPhoneNumber(number);
  if (plain.endsWith('111')) return 'UNKNOWN';
  if (plain.startsWith('800')) return 'TOLL_FREE';
  return plain.startsWith('0') ? 'LANDLINE' : 'MOBILE';
}

export const isLandline = ({ type }: Pick<MerchantPhone, 'type'>): boolean =>
  type === 'LANDLINE' || type === 'TOLL_FREE';

const verificationStatusOf = (number: string): MerchantPhone['verificationStatus'] => {
  if (number.endsWith('555')) return 'REJECTED';
  return number.endsWith('333') ? 'VERIFIED' : 'PENDING';
};

/** A number that a merchant just gave. */
export function createMerchantPhone(number: string): MerchantPhone {
  const type = typeOfPhone(number);
  return {
    number,
    type,
    validationStatus: 'VALID',
    verificationStatus: verificationStatusOf(number),
    verificationCode: isLandline({ type }) ? '1234' : null,
    firstReadAt: null,
  };
}
