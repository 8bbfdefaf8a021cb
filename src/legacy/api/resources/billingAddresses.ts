/*
 * Decodes the user's billing addresses and hands on those that can be billed, with their ids as
 * texts. The literal `valid` tells two shapes apart: with true the address fields must be filled,
 * with false they may be null. The decoder accepts both, and the mapper filters.
 */
import { list, map } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { nullable, union } from '@/services/codecs/unions';
import type { List } from '@/services/collections/immutable';
import { changeFields } from '../changeFields';
import { defineRoute } from '../defineRoute';

const common = {
  id: t.number,
  lastTransactionDate: nullable(t.string),
  taxCode: nullable(t.string),
  vatCode: nullable(t.string),
};

/**
 * An address with `valid: true` and a null city fits neither shape, so the list is refused.
 */
const validAddress = map(
  {
    ...common,
    city: t.string,
    country: t.string,
    name: t.string,
    province: t.string,
    streetAddress: t.string,
    streetNumber: t.string,
    valid: t.literal(true),
    zipCode: t.string,
  },
  'ValidBillingAddress',
);

const invalidAddress = map(
  {
    ...common,
    city: nullable(t.string),
    country: nullable(t.string),
    name: nullable(t.string),
    province: nullable(t.string),
    streetAddress: nullable(t.string),
    streetNumber: nullable(t.string),
    valid: t.literal(false),
    zipCode: nullable(t.string),
  },
  'InvalidBillingAddress',
);

type Address = t.TypeOf<typeof validAddress | typeof invalidAddress>;

/**
 * The invalid shape has to be accepted here, or one incomplete address would cost the user the
 * whole list.
 */
export const makeGetBillingAddressesDecoder = () => list(union(validAddress, invalidAddress));

/** An address that can't be billed is not offered. */
export const makeGetBillingAddressesMapper = () => (addresses: List<Address>) =>
  addresses.filter(validAddress.is).map((address) => changeFields(address, { id: String }));

export const billingAddresses = {
  QUERY: defineRoute('GET', 'users/self/billing-addresses', {
    makeDecoder: makeGetBillingAddressesDecoder,
    makeMapper: makeGetBillingAddressesMapper,
  }),
};
