/*
 * Collects the customer's phone numbers from normalized tables, from changes to a request's phone
 * and from the list of phones. They are keyed by the number itself, so the same number from two
 * sources shares one record.
 */
import { Map as ImmutableMap } from 'immutable';
import { combineReducers } from '@/services/primitives/combineReducers';
import { createReducer } from '../../createReducer';
import { ENTITIES_NORMALIZED, type NormalizedEntities } from '../../entitiesNormalized';
import { changeRecord, keepEqual, mergeRecords, updateFields } from '../records';
import { CUSTOMER_REQUEST_PHONE_UPDATED, type RequestPhoneUpdated } from '../requests/requestActions';
import { type CustomerPhoneModel, toCustomerPhone } from './CustomerPhoneModel';
import { CUSTOMER_PHONE_VERIFIED, CUSTOMER_PHONES_GOT } from './phoneActions';

type Phones = ImmutableMap<string, CustomerPhoneModel>;

/** The numbers that the customer has given, by number. */
const customerPhonesReducer = createReducer<Phones>(ImmutableMap(), {
  [ENTITIES_NORMALIZED]: (phones, tables: NormalizedEntities) => mergeRecords(phones, tables.phones, toCustomerPhone),
  // A known number gets the new fields on top of those it has, and an unknown one becomes a new
  // record. An update without a phone changes nothing.
  [CUSTOMER_REQUEST_PHONE_UPDATED]: (phones, { phone }: RequestPhoneUpdated) =>
    phone ? phones.update(phone.number, (held) => (held ? updateFields(held, phone) : toCustomerPhone(phone))) : phones,
  [CUSTOMER_PHONE_VERIFIED]: (phones, { number }: { number: string }) =>
    changeRecord(phones, number, (phone) => phone.set('verified', true)),
  // Numbers that the answer leaves out stay, and an answer without a list adds nothing.
  [CUSTOMER_PHONES_GOT]: (phones, { phones: received }: { phones?: Iterable<unknown> }) =>
    keepEqual(
      phones,
      phones.merge([...(received ?? [])].map(toCustomerPhone).map((phone) => [phone.get('number'), phone])),
    ),
});

export const phonesReducer = combineReducers({ customer: customerPhonesReducer });
