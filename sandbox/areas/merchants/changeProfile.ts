/*
 * Reads a partial change of a merchant's profile and writes it into the merchant that the state
 * holds. `changeProfile` turns the wanted parts into stored ones, and `verify` compares old and
 * new data to decide where the identity check stands. A part that is missing from the body stays
 * as it was. Whether the caller owns the profile must be settled before.
 */
import type { Merchant, VerificationStatus } from '../../data/types/merchants.ts';
import type { Call } from '../../http/Area.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { changes, integer, listOf, nullable, number, oneOf, optional, record, text } from '../../http/readers.ts';
import { requireFiles } from '../../http/requireFiles.ts';
import { requirePhoneNumber } from '../../http/requirePhoneNumber.ts';
import { findByIdentifier } from '../../state/find.ts';
import { createMerchantPhone } from '../../state/merchantPhones.ts';
import { locate } from '../../state/nearestTown.ts';
import { offerServices, offerTags } from '../../state/offerTags.ts';
import { isSamePhoneNumber } from '../../state/phoneNumbers.ts';

const answer = nullable(text);

/** Any part of the profile; lists come whole. */
export const readProfileChanges = changes({
  name: optional(text),
  description: optional(text),
  activityType: optional(oneOf('PERSONAL', 'PRIVATE')),
  activityYears: optional(nullable(integer)),
  taxCode: optional(text),
  vatCode: optional(text),
  phone: optional(record({ number: text })),
  links: optional(record({ facebook: optional(text), linkedin: optional(text), website: optional(text) })),
  interview: optional(record({ first: answer, second: answer, third: answer, fourth: answer, fifth: answer })),
  locality: optional(
    record({ fullAddress: optional(text), address: optional(text), latitude: number, longitude: number }),
  ),
  maximumWorkingDistance: optional(oneOf('5', '10', '20', '50', '100', '200', '300', 'unlimited')),
  profileImage: optional(text),
  galleryImages: optional(listOf(text)),
  verificationDocuments: optional(listOf(text)),
  taxonomy: optional(record({ services: optional(listOf(integer)), tags: optional(listOf(text)) })),
});

type Changes = ReturnType<typeof readProfileChanges>;

const refuse = (field: string, reason: string) =>
  new Refusal(422, reason, errorCodes.invalidEntity, [{ field, code: errorCodes.invalidEntity }]);

/** What staff make of tax data, told by the first letter of the code. */
function judge(code: string): VerificationStatus {
  if (code.startsWith('X')) return 'INVALID_DATA';
  return code.startsWith('D') ? 'WAITING_FOR_INFO' : 'PENDING';
}

/** The check of the merchant's identity goes on with new data, and with the documents that it waits for. */
function verify(merchant: Merchant, wanted: Changes): Partial<Merchant> {
  const { verificationStatus: status, verificationCounters: counters } = merchant;
  // The VAT code wins when both are sent.
  const code = wanted.vatCode ?? wanted.taxCode;
  const isChanged = (['activityType', 'name', 'taxCode', 'vatCode'] as const).some(
    (name) => wanted[name] !== undefined && wanted[name] !== merchant[name],
  );
  // New data counts for a verified merchant only if it differs and a code comes with it: a new
  // name beside the old VAT code leads to a new check, a new name alone doesn't.
  const isAwaited = status === 'MISSING_INFO' || status === 'INVALID_DATA' || (status === 'VERIFIED' && isChanged);
  if (code !== undefined && isAwaited) {
    return {
      verificationStatus: judge(code),
      verificationCounters: { ...counters, fiscalIdentifier: counters.fiscalIdentifier + 1 },
    };
  }
  // An empty list of documents has length 0 and completes nothing.
  const isCompleted = status === 'WAITING_FOR_INFO' && wanted.verificationDocuments?.length;
  return isCompleted ? { verificationStatus: 'PENDING' } : {};
}

/**
 * Keeps the order and the duplicates of the identifiers, and refuses the whole list at the first
 * unknown one.
 */
const idsOf = (entities: readonly { id: number; uuid: string }[], identifiers: readonly (number | string)[]) =>
  identifiers.map((identifier) => {
    const entity = findByIdentifier(entities, String(identifier));
    if (entity === undefined) throw refuse('taxonomy', `There is no "${identifier}" in the catalogue`);
    return entity.id;
  });

/**
 * `Object.assign` would copy an undefined value over a stored one. Null stays in, so
 * `activityYears` can be cleared.
 */
const withoutGaps = (values: object) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined));

export function changeProfile(call: Call, merchant: Merchant, wanted: Changes): void {
  const { state } = call.var;
  // These four are stored in another form than they are sent; the others are copied as they are.
  const { phone, links, locality, taxonomy, ...others } = wanted;

  // All checks come first, so that a refused change leaves no half of itself.
  if (Object.values(links ?? {}).some((link) => link?.includes('refused'))) throw refuse('links', 'A link is refused');
  // An absent part becomes `[]`, which `flat` drops: image `a` and gallery `b`, `c` give `a`, `b`,
  // `c`.
  requireFiles(
    call,
    [others.profileImage ?? [], others.galleryImages ?? [], others.verificationDocuments ?? []].flat(),
  );
  const phoneNumber = phone && requirePhoneNumber(phone.number);
  const tagIds = taxonomy?.tags && idsOf(state.tags, taxonomy.tags);
  const serviceIds = taxonomy?.services && idsOf(state.services, taxonomy.services);

  // The arguments are worked out first, so `verify` still sees the old values.
  Object.assign(merchant, verify(merchant, wanted), withoutGaps(others));
  // Links are replaced as a set: sending only `website` clears the other two.
  if (links) merchant.links = { facebook: null, linkedin: null, website: null, ...withoutGaps(links) };
  if (locality) merchant.locality = locate(state, locality.fullAddress ?? locality.address ?? '', locality);
  // The same number again needs no new check.
  if (phoneNumber !== undefined && !isSamePhoneNumber(phoneNumber, merchant.phone?.number ?? '')) {
    merchant.phone = createMerchantPhone(phoneNumber);
  }
  // An empty list is truthy and passes as a choice of no services; a missing one is skipped.
  if (serviceIds) offerServices(state, merchant, serviceIds);
  if (tagIds) offerTags(state, merchant, tagIds);
}
