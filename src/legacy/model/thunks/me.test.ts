/*
 * Tests the helpers that answer questions about a user record: the state of the wallet, the role
 * that a location implies, and the parts of a name. Each case builds an immutable user with just
 * the fields it needs and calls the helpers directly, so no store or server takes part.
 */
import { fromJS } from 'immutable';
import type { Me } from '../slices/meRecord';
import { getMyShortName, getNameAndSurname } from './myNames';
import { guessMyRoleFromLocation } from './myRoles';
import { doesMeHaveCredits, doesMeHaveValidFlat, getMyAutorechargePaymentMethod, isMeInsolvent } from './wallet';

/**
 * The role helpers call `includes` on `roles`, so an empty list is there by default. `fields` is
 * spread last and can replace it.
 */
const createMe = (fields: object) => fromJS({ roles: [], ...fields }) as unknown as Me;

it('says no to every question about the wallet of a user who has none', () => {
  const customer = createMe({});
  expect([doesMeHaveCredits, doesMeHaveValidFlat, isMeInsolvent].map((ask) => ask(customer))).toEqual([
    false,
    false,
    false,
  ]);
  // A missing wallet still yields a payment method: the fallback is 'STRIPE', not undefined.
  expect(getMyAutorechargePaymentMethod(customer)).toBe('STRIPE');
});

it.each([
  ['in the future', 1000, true],
  ['this very moment', 0, false],
])('has a flat plan that ends %s: valid %s', (_, left, valid) => {
  // The clock stands still so that 0 ms left means exactly now, which already counts as expired.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-14T12:00:00Z'));
  const flatExpiresAt = new Date(Date.now() + left).toISOString();
  expect(doesMeHaveValidFlat(createMe({ wallet: { flatExpiresAt, hasActiveFlat: true } }))).toBe(valid);
  jest.restoreAllMocks();
});

it.each([
  ['https://www.example.org/signup/merchant?a=1', 'MERCHANT'],
  ['/dashboard/merchant/inbox', 'MERCHANT'],
  ['/dashboard/customer/requests', 'CUSTOMER'],
  ['/elsewhere', 'CUSTOMER'],
])('guesses from %s the role %s', (location, role) => {
  // This user has no roles, so '/elsewhere' shows the last fallback, CUSTOMER.
  expect(guessMyRoleFromLocation({ location, me: createMe({}) })).toBe(role);
});

it('splits and shortens names', () => {
  expect(getNameAndSurname('Anna De Luca')).toEqual({ name: 'Anna', surname: 'De Luca' });
  expect(getNameAndSurname('Anna')).toEqual({ name: 'Anna', surname: '' });
  expect(getMyShortName(createMe({ name: 'Anna', surname: 'De Luca' }))).toBe('Anna D.');
});
