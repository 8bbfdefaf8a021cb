/*
 * Checks which notification settings are accepted for which roles. The helper read puts the roles
 * into a fresh store, makes the decoder from it and gives the result as plain data, or undefined
 * when the answer is refused.
 */
import { isRight } from '@/services/codecs/either';
import { createStore } from '../../model/createStore';
import { makeGetSettingsNotificationsDecoder } from './settings';

const channels = { email: 'ANY', push: 'NEVER', sms: 'ANY' };
const global = { marketing: true };
const merchant = { messages: channels, others: channels, requests: { ...channels, email: 'WEEKLY' } };

const read = (roles: string[], answer: object) => {
  const store = createStore({ appName: 'Test', initialState: { entities: { me: { roles } } } });
  const result = makeGetSettingsNotificationsDecoder(store).decode(answer);
  return isRight(result) ? result.right.toJS() : undefined;
};

it('expects of each role its own settings', () => {
  expect(read(['CUSTOMER'], { global })).toEqual({ global });
  expect(read(['CUSTOMER'], { global, merchant })).toBeUndefined();
  expect(read(['CUSTOMER', 'MERCHANT'], { global, merchant })).toEqual({ global, merchant });
  expect(read(['CUSTOMER', 'MERCHANT'], { global })).toBeUndefined();
});

it('knows collected messages for new requests alone', () => {
  // The requests record has "WEEKLY" for email. That value is fine for requests, but under
  // messages it gets the whole answer refused.
  expect(read(['MERCHANT'], { global, merchant: { ...merchant, messages: merchant.requests } })).toBeUndefined();
});
