import type { CustomerPhone, User } from '../data/types/accounts.ts';
import type { JobRequest } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { changeRequestStatus } from './changeRequestStatus.ts';
import { currentInstant } from './currentTime.ts';
import { related } from './find.ts';
import { isSamePhoneNumber } from './phoneNumbers.ts';

const findPhone = ({ phones }: User, number: string) => phones.find((phone) => isSamePhoneNumber(phone.number, number));

/** The customer's number that a request carries. */
export const phoneOfRequest = (state: State, { customerId, phoneNumber }: JobRequest): CustomerPhone | undefined =>
  phoneNumber === null ? undefined : findPhone(related(state.users, customerId), phoneNumber);

/** Keeps a number that the customer gave; those that end in 333 count as verified at once. */
export function savePhone(state: State, user: User, number: string): CustomerPhone {
  const known = findPhone(user, number);
  if (known !== undefined) {
    known.lastUpdatedAt = currentInstant(state);
    return known;
  }
  const phone: CustomerPhone = {
    number,
    validationStatus: 'VALID',
    verificationStatus: number.endsWith('333') ? 'VERIFIED' : 'PENDING',
    lastUpdatedAt: currentInstant(state),
    codeSentAt: null,
  };
  user.phones.push(phone);
  return phone;
}

/** What follows when a customer has shown that the number is theirs: all new requests with it go on to the staff. */
export function verifyPhone(state: State, user: User, phone: CustomerPhone): void {
  phone.verificationStatus = 'VERIFIED';
  phone.lastUpdatedAt = currentInstant(state);
  for (const request of state.requests) {
    const isWaiting = request.customerId === user.id && request.status === 'NEW' && request.phoneNumber !== null;
    if (isWaiting && isSamePhoneNumber(request.phoneNumber ?? '', phone.number)) {
      changeRequestStatus(state, request, 'VALIDATED');
    }
  }
}
