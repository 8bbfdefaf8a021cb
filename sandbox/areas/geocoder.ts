/*
 * Answers address questions from the addresses in the state, without any outside service. Both
 * lookups first pass through readAddresses, which checks the language and narrows the addresses by
 * kind; one then searches them by text and the other takes the nearest to a point. Each answer
 * carries a fresh request id, which the tracking routes accept back.
 */
import { Hono } from 'hono';
import { type Address, addressTypes } from '../data/types/places.ts';
import type { Area, Call } from '../http/Area.ts';
import { answerNothing } from '../http/answers.ts';
import { errorCodes, Refusal } from '../http/Refusal.ts';
import { readBody } from '../http/readBody.ts';
import { record, text } from '../http/readers.ts';
import { distanceBetween } from '../state/distanceBetween.ts';
import { searchByName } from '../state/searchByName.ts';

/** Turns what people type into places, and places into addresses. */
export const geocoder: Area = new Hono();

const path = '/api/v1/geocoder';

/**
 * It returns the refusal for the caller to throw, so TypeScript sees that the code after it is not
 * reached.
 */
const refuse = (name: string) => new Refusal(400, `"${name}" is missing or malformed`, errorCodes.invalidParameter);

/** The known addresses of the kinds that the query asks for; an empty filter asks for all. */
function readAddresses(call: Call): Address[] {
  // The language must be present and look like `it-IT`, though it does not alter the result.
  if (!/^[a-z]{2}-[A-Z]{2}$/.test(call.req.query('lang') ?? '')) throw refuse('lang');
  const filter = 'filter[address_component]';
  const wanted = call.req.query(filter)?.split(',').filter(Boolean) ?? [];
  // `every` holds for an empty list, so a missing filter passes this check. One unknown kind
  // refuses the whole call.
  if (!wanted.every((type) => addressTypes.some((known) => known === type))) throw refuse(filter);
  const { addresses } = call.var.state;
  return wanted.length === 0 ? addresses : addresses.filter(({ addressType }) => wanted.includes(addressType));
}

const suggestionCount = 5;

geocoder.get(`${path}/autocomplete`, (call) => {
  const addresses = readAddresses(call);
  const query = call.req.query('q');
  if (query === undefined) throw refuse('q');
  if (query === 'fail') throw new Refusal(500, 'The text asks for a failure');
  // searchByName needs a name to search, so the full address is lent to it as one; the answer
  // leaves it out again.
  const named = addresses.map((address) => ({ ...address, name: address.fullAddress }));
  // Blank text is a valid question with no results, unlike a missing q, which is refused above.
  const found = query.trim() === '' ? [] : searchByName(named, query).slice(0, suggestionCount);
  return call.json({
    requestId: crypto.randomUUID(),
    results: found.map(({ addressType, fullAddress, latitude, longitude }) => ({
      addressType,
      fullAddress,
      latitude,
      longitude,
    })),
  });
});

geocoder.get(`${path}/reverse`, (call) => {
  const addresses = readAddresses(call);
  const [latitude, longitude] = ['lat', 'lon'].map((name) => {
    // Number('') is 0, so an empty parameter is turned into NaN first and refused. The text "0" is
    // not empty and stays a valid coordinate.
    const degrees = Number(call.req.query(name) || Number.NaN);
    if (Number.isNaN(degrees)) throw refuse(name);
    return degrees;
  }) as [number, number];
  if (latitude === 0 && longitude === 0) throw new Refusal(500, 'The place asks for a failure');
  const distanceTo = (address: Address) => distanceBetween(address, { latitude, longitude });
  // Street addresses win over nearer places of other kinds. The rest are used only when the filter
  // leaves no street address.
  const exact = addresses.filter(({ addressType }) => addressType === 'street_address');
  // Without a filter this can be the state's own array, so it is sorted as a copy.
  const [nearest] = (exact.length > 0 ? exact : addresses).toSorted(
    (one, other) => distanceTo(one) - distanceTo(other),
  );
  if (nearest === undefined) throw new Refusal(404, 'There is nothing of this kind');
  const { addressType, fullAddress } = nearest;
  return call.json({ addressType, fullAddress, requestId: crypto.randomUUID() });
});

/** The app tells which answer a person took. */
for (const kind of ['autocomplete', 'reverse']) {
  geocoder.post(`${path}/track/${kind}`, async (call) => {
    // The id is checked to be text and then dropped; nothing is recorded.
    await readBody(call, record({ requestId: text }));
    return answerNothing(call);
  });
}
