/*
 * Reads answers decoder first, mapper second, and checks which addresses come out.
 */
import { isRight } from '@/services/codecs/either';
import { makeGetBillingAddressesDecoder, makeGetBillingAddressesMapper } from './billingAddresses';

const address = {
  city: 'Torino',
  country: 'IT',
  id: 7,
  lastTransactionDate: null,
  name: 'Marco Ferri',
  province: 'TO',
  streetAddress: 'Via Po',
  streetNumber: '3',
  taxCode: null,
  valid: true,
  vatCode: null,
  zipCode: '10123',
};

/**
 * Undefined stands for a refusal, which keeps it apart from an empty list.
 */
const read = (answer: object[]) => {
  const result = makeGetBillingAddressesDecoder().decode(answer);
  return isRight(result) ? makeGetBillingAddressesMapper()(result.right).toJS() : undefined;
};

it('offers the addresses that can be billed', () => {
  // Decodes because `valid` is false, and is then dropped by the mapper.
  const incomplete = { ...address, city: null, id: 8, name: null, valid: false };
  expect(read([incomplete, address])).toEqual([{ ...address, id: '7' }]);
});

it('refuses a valid address with a gap', () => {
  // One bad entry fails the whole answer.
  expect(read([address, { ...address, city: null }])).toBeUndefined();
});
