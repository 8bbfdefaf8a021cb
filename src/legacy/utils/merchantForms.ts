/*
 * Translates between a merchant's stored record and the flat values of the forms that edit it. One
 * group of functions reads nested paths of the record and yields initial values under the fields'
 * names. The other turns submitted values into partial merchant bodies, converting texts to
 * numbers and turning blanks into null or leaving them out. The signup body is composed from the
 * location and services conversions, with the personal data spread in beside the merchant.
 */
import { List, Map } from 'immutable';
import { fields } from '../constants/fields';
import type { ReadableRecord } from '../types/ReadableRecord';
import { prependProtocolInUrl } from './links';
import { toFloat, toInt } from './number';
import { getMyPersonalInfo } from './personalInfo';
import { isString, trim } from './text';

/**
 * Tests for absence, not for falsiness, so that a coordinate of 0 becomes '0' instead of a blank.
 */
const toText = (value: unknown): string => (value === undefined || value === null ? '' : String(value));

/** The named members of a part of the merchant, as a form's initial values. */
const pick = (merchant: ReadableRecord, part: readonly string[], names: readonly string[]) =>
  Map(names.map((name) => [name, merchant.getIn([...part, name])]));

type FiscalSource = {
  /** For a merchant who has not chosen yet. */
  defaultActivityType: string;
  merchant: ReadableRecord;
};

/**
 * `||` makes an empty activity type fall back to the default as well, not just an absent one.
 */
export const mapMerchantToIFFormValues = ({ defaultActivityType, merchant }: FiscalSource) => ({
  [fields.ACTIVITY_NAME]: merchant.getIn(['name']),
  [fields.ACTIVITY_TYPE]: merchant.getIn(['activityType']) || defaultActivityType,
  [fields.TAX_CODE]: merchant.getIn(['taxCode']),
  [fields.VAT_CODE]: merchant.getIn(['vatCode']),
});

export const mapMerchantToProfessionalInfoFormValues = (source: FiscalSource) => {
  // Years above 0 become text, such as 12 to '12'; 0, null and undefined pass through as they are,
  // so an unknown number does not turn into the text 'undefined'.
  const activityYears = source.merchant.getIn(['activityYears']);
  return {
    ...mapMerchantToIFFormValues(source),
    [fields.ACTIVITY_YEARS]: activityYears ? String(activityYears) : activityYears,
    [fields.PHONE_NUMBER]: source.merchant.getIn(['phone', 'number']),
  };
};

/**
 * The validity is a constant, not read from the record: the form starts out with the stored place
 * taken as valid.
 */
export const mapMerchantToLocationFormValues = (merchant: ReadableRecord) => ({
  [fields.ACTIVITY_ADDRESS]: merchant.getIn(['locality', 'fullAddress']) || merchant.getIn(['locality', 'address']),
  [fields.GEOCODE_VALIDITY]: 'VALID',
  [fields.LATITUDE]: toText(merchant.getIn(['locality', 'latitude'])),
  [fields.LONGITUDE]: toText(merchant.getIn(['locality', 'longitude'])),
  [fields.MAXIMUM_WORKING_DISTANCE]: merchant.getIn(['maximumWorkingDistance']),
});

/**
 * The empty path makes `pick` read from the top level of the merchant.
 */
export const mapMerchantToDescriptionFormValues = (merchant: ReadableRecord) =>
  pick(merchant, [], [fields.DESCRIPTION]);

/**
 * These names serve both as keys under `interview` in the record and as names of the form's
 * fields, so the two must stay the same.
 */
const answers = [
  fields.INTERVIEW_FIRST,
  fields.INTERVIEW_SECOND,
  fields.INTERVIEW_THIRD,
  fields.INTERVIEW_FOURTH,
  fields.INTERVIEW_FIFTH,
];

export const mapMerchantToInterviewsFormValues = (merchant: ReadableRecord) => pick(merchant, ['interview'], answers);

/**
 * Used in both directions: initial values are read under these names and submitted links are
 * looked up by them. A link that is not listed here is neither filled in nor sent.
 */
const links = ['facebook', 'linkedin', 'other', 'tarvelino', 'website'] as const;

export const mapMerchantToSocialAndWebFormValues = (merchant: ReadableRecord) => pick(merchant, ['links'], links);

const mapActivityFormValuesToMerchant = (values: ReadableRecord) => {
  // A blank, an absent value and the number 0 are falsy and become null; the text '12' becomes 12,
  // and the text '0' is truthy and becomes 0.
  const activityYears = values.get(fields.ACTIVITY_YEARS);
  return {
    activityType: values.get(fields.ACTIVITY_TYPE),
    activityYears: activityYears ? Number(activityYears) : null,
    name: values.get(fields.ACTIVITY_NAME),
  };
};

export const mapActivityCompanyFormValuesToMerchant = (values: ReadableRecord) => ({
  ...mapActivityFormValuesToMerchant(values),
  vatCode: values.get(fields.VAT_CODE),
});

/**
 * Carries the tax code and no VAT code, the counterpart of the company variant.
 */
export const mapActivityPrivateFormValuesToMerchant = (values: ReadableRecord) => ({
  ...mapActivityFormValuesToMerchant(values),
  taxCode: values.get(fields.TAX_CODE),
});

/** Left out when nothing was entered: an empty one would wipe the known place. */
const toCoordinate = (name: 'latitude' | 'longitude', value: unknown) =>
  trim(toText(value)) ? { [name]: toFloat(value) } : {};

/**
 * `fullAddress` is a member even when undefined, but a coordinate only if it was entered: '' and
 * '12.5' yield a longitude of 12.5 and no latitude.
 */
export const mapLocationFormValuesToMerchant = (values: ReadableRecord) => ({
  locality: {
    fullAddress: values.get(fields.ACTIVITY_ADDRESS),
    ...toCoordinate('latitude', values.get(fields.LATITUDE)),
    ...toCoordinate('longitude', values.get(fields.LONGITUDE)),
  },
});

export const mapServicesFormValuesToMerchant = (values: ReadableRecord) => {
  // `List(undefined)` is an empty list, so a form without services sends `[]` instead of failing.
  const services = List(values.get(fields.SERVICES) as Iterable<{ get(name: 'id'): string | number }> | undefined);
  return { taxonomy: { services: services.toArray().map((service) => toInt(service.get('id'))) } };
};

/** Leaves out what is blank, and completes addresses without a protocol. */
export const mapSocialAndWebFormValuesToMerchant = (values: ReadableRecord) => {
  // Returning one pair or none lets `flatMap` filter and convert in a single pass. The `isString`
  // test also narrows the type for `prependProtocolInUrl`.
  const entered = links.flatMap((name) => {
    const link = values.get(name);
    return isString(link) && trim(link) ? [[name, prependProtocolInUrl(link)] as const] : [];
  });
  return { links: Object.fromEntries(entered) };
};

/** The body that creates a merchant's account; `further` members win. */
export const mapFormValuesToMe = (values: ReadableRecord, further: Readonly<Record<string, unknown>> = {}) => ({
  merchant: {
    ...mapLocationFormValuesToMerchant(values),
    ...mapServicesFormValuesToMerchant(values),
    maximumWorkingDistance: values.get(fields.MAXIMUM_WORKING_DISTANCE),
    name: values.get(fields.ACTIVITY_NAME),
    phone: { number: values.get(fields.PHONE_NUMBER) },
  },
  password: values.get(fields.PASSWORD),
  ...getMyPersonalInfo(values),
  ...further,
});
