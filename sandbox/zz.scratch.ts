/*
 * Runs both clients' calls against one sandbox app inside the test process and collects whatever
 * doesn't fit. For each user, logIn prepares a token and a legacy store; older then sends calls
 * through that store, while newer asks the app directly and decodes the answer with the codecs
 * below. The loops take their ids from the shared state, so the calls cover the data that the
 * sandbox starts with. Problems go into fail, which is asserted at the very end. Calls must run
 * one after another, because logIn replaces the shared token and the fake's answer function.
 */
import { createState } from '@sandbox/data/createState';
import { createApp } from '@sandbox/http/createApp';
import { httpFake } from '@/device/http/fake';
import { storeTokens } from '@/services/session/tokenStore';
import { createStore } from '@/legacy/model/createStore';
import { getRequest } from '@/legacy/model/thunks/getRequest';
import { list, map } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { oneOf, optional, nullable } from '@/services/codecs/unions';

/**
 * The test and the app share this object: ids are read from it, and the grants that logIn adds
 * take effect in the app.
 */
const state = createState();
const sandbox = createApp(state, []);
/**
 * Problems are gathered instead of thrown, so one run shows many. N marks those from newer, L
 * those from the older client.
 */
const fail: string[] = [];
/**
 * Skips the real login: it writes the grant straight into the state and hands the same token to
 * the client.
 */
async function logIn(user: any) {
  // Derived from the id, so user 7 gets t7 and no two users share a token.
  const token = `t${user.id}`;
  // The expiry lies far ahead, so the token doesn't run out during the test.
  state.grants.push({ accessExpiresAt: '2100-01-01T00:00:00.000Z', accessToken: token, clientId: '', impersonated: false, nonce: '', refreshToken: 'refresh', revoked: false, rotatedAt: null, socialProvider: null, userId: user.id } as any);
  // Must carry the same access token as the grant, or the app couldn't match the older client's
  // calls to the user.
  await storeTokens({ access_token: token, expires_in: 3600, id_token: '', refresh_token: 'refresh', scope: '', token_type: 'bearer' });
  // Routes the older client's HTTP into the app without a network. The body is passed on as text,
  // leaving the parsing to the client code under test.
  httpFake.answer = async ({ body, headers, method, url }: any) => {
    const answer = await sandbox.request(url, { body, headers, method });
    return { body: await answer.text(), status: answer.status };
  };
  // Only the parts of the state given here are preset: the country and the user's roles.
  const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } }, entities: { me: { roles: user.roles } } } } as any);
  return { token, store };
}
const uuidOk = /^[0-9a-f]{8}-[0-9a-f]{4}-[0-5][0-9a-f]{3}-[089ab][0-9a-f]{3}-[0-9a-f]{12}$/i;
/**
 * Short names for the basic codecs from which the shapes below are built.
 */
const s = t.string, n = t.number, b = t.boolean;
/**
 * The five sizes are optional because uploadRecord adds them to pictures only; a PDF has just its
 * source.
 */
const up = map({ mimeType: oneOf('application/msword','image/gif','image/jpeg','image/jpg','application/pdf','image/png','text/plain'), name: s, path: s, size: n, urls: map({ source: s, l: optional(s), m: optional(s), s: optional(s), xl: optional(s), xs: optional(s) }) });
/**
 * The amounts are optional because priceRecord returns only those of the price's type: a fixed
 * price has a minimum but no hours.
 */
const price = map({ type: oneOf('PRICE_FIXED','PRICE_HOURLY','PRICE_INTERVAL','PRICE_NOT_APPLIABLE'), minimum: optional(n), maximum: optional(n), hours: optional(n) });
const timing = oneOf('date','month','next-days','next-month','next-weeks','no-date','not-shown','other','urgent','within-2-days','within-7-days','within-15-days','within-30-days');
const status = oneOf('APPROVED','CLOSED','DELETED','NEW','ON_HOLD','REJECTED','VALIDATED');
const questions = list(map({ uuid: s, label: s, answers: list(map({ uuid: s, value: s })) }));
const fields = list(map({ question: s, answers: list(s) }));
const chan = oneOf('ONLY_PHONE','ONLY_WHATSAPP','PHONE_AND_WHATSAPP');
/**
 * The counterpart of inboxRequestRecord, where taxonomy.tag is a bare id. The aggregate below
 * expects an object in that place, as merchantRequestRecord returns it.
 */
const inboxRequest = map({ _status: status, approvedAt: s, attachments: map({ description: nullable(s), files: list(map({ mimeType: s, name: s, path: s })) }), createdAt: s, declinedAt: nullable(s), expiresAt: nullable(s), fields, formattedPhoneNumber: nullable(s), hired: b, id: n,
  location: map({ city: s, id: n, latitude: n, longitude: n, province: map({ id: n, latitude: n, longitude: n, name: s, shortName: s }), slug: s, zip: s }),
  phone: nullable(map({ number: s, validationStatus: oneOf('INVALID','PENDING','VALID'), verificationStatus: oneOf('PENDING','VERIFIED') })), phoneNumberShared: b, phoneSharingChannel: optional(nullable(chan)),
  pricePPE: nullable(n), pricePPR: nullable(n), pricePPEInCents: nullable(n), pricePPRInCents: nullable(n), questions, quoteCount: n, schedule: map({ date: nullable(s), description: s, timingLabel: s, timingValue: timing }), seenAt: nullable(s), selectedMerchants: list(s), selectedMerchantsThatDeclined: list(s), statusChangedAt: s, taxonomy: map({ tag: n }), uuid: s });
const msgType = oneOf('direct_contact_trial_push','message','PRO022','PRO041','PRO042','PRO043','PRO047','PRO048','PRO059','PRO092','PRO093','PRO103','PRO112','PRO231','quote','USR078','USR081');
/**
 * The literal matches the objectType that messageRecord writes for each message.
 */
const message = map({ attachments: list(up), body: optional(s), context: map({ objectId: n, objectType: t.literal('QUOTE') }), createdAt: s, id: s, recipient: n, sender: n, seenAt: optional(s), type: msgType });
/**
 * The counterpart of merchantQuoteRecord. The status is expected twice, as _status from
 * quoteRecord and as status from the merchant's part.
 */
const aggregate = map({ _status: oneOf('ENGAGED','HIRED','NEW','VIEWED'), archived: b, billingMethod: oneOf('DIR','PPE','PPQ','PPR'), billingReason: optional(s), body: optional(s), claimedAt: optional(s), createdAt: s, creditsGuaranteeExpirationDate: optional(s), hiredAt: optional(s), id: n, lastMessageAt: optional(s), merchant: n, merchantFirstAnswerAt: optional(s), merchantQuoteInterestStatus: s, merchantSeenAt: optional(s), messages: list(message), paidCreditCost: optional(n), paidCreditCostInCents: optional(n), phoneSharingChannel: optional(chan), price, refundRequestedAt: optional(s), refundStatus: oneOf('ELIGIBLE','NOT_ELIGIBLE','REFUNDED','WAITING_APPROVAL'), refundedAt: optional(s),
  request: map({ _status: optional(status), approvedAt: optional(s), attachments: optional(map({ description: optional(s), files: list(map({ mimeType: s, name: s, path: s })) })), contactType: oneOf('DIRECT','INDIRECT','GENERIC'), customer: map({ id: n, name: s, surname: s }), fields, formattedPhoneNumber: optional(s), id: n, location: map({ address: optional(s), city: s, latitude: n, longitude: n, province: map({ name: s, shortName: s }), zip: s }), merchantDistance: optional(map({ linear: n })), phone: optional(map({ number: s, status: s })), phoneNumberShared: b, phoneSharingChannel: optional(chan), questions, schedule: map({ date: optional(s), description: optional(s), timingLabel: s, timingValue: optional(timing) }), selectedMerchants: list(s), taxonomy: map({ tag: map({ name: s, uuid: s }) }), uuid: s }),
  reviewRequestStatus: oneOf('DISABLED','ENABLED','SENT','WAITING_FOR_ENABLEMENT'), reviewed: b, status: oneOf('ENGAGED','HIRED','NEW','VIEWED'), type: oneOf('AUTO_GENERATED','AUTOMATIC_DIRECT','MANUAL'), unreadMessages: n, uuid: s, won: oneOf('ME','NONE','OTHER') });
const cost = map({ avg: n, max: n, min: n });
/**
 * The same three amounts are expected in whole credits and, optionally, in hundredths.
 */
const info = map({ creditCost: cost, creditCostInCents: optional(cost), priceSuggestion: list(map({ min: n, max: n, type: oneOf('PRICE_FIXED','PRICE_HOURLY','PRICE_INTERVAL') })) });
/**
 * Here service is the numeric id, as tagReference gives it.
 */
const inboxTag = map({ id: n, name: s, service: n, uuid: s });
const template = map({ attachments: list(s), body: s, createdAt: s, deletedAt: optional(s), lastCreatedQuoteId: optional(n), lastUsedAt: optional(s), price, tagUsedInLastCreatedQuote: optional(inboxTag), title: s, updatedAt: s, uuid: s });
const fullTag = map({ active: b, features: list(s), id: n, name: s, requirePreciseLocation: b, service: n, slug: s, uuid: s });

/**
 * Checks one answer against a codec and notes a mismatch in fail without stopping the run.
 */
async function newer(path: string, codec: any, token?: string) {
  // Without a token no Authorization header is sent, so the call goes out as a guest's.
  const answer = await sandbox.request(path, { headers: { Accept: 'application/json', ...(token ? { Authorization: `Bearer ${token}` } : {}) } });
  // A status other than 200 ends the check here, so an error body isn't held against the codec.
  if (answer.status !== 200) return void fail.push(`N ${path} ${answer.status}`);
  const json: any = await answer.json();
  const result = codec.decode(json);
  // Left carries the decoding errors. At most three are noted, each as the dotted path to the
  // member and the value found there.
  if (result._tag === 'Left') fail.push(`N ${path}: ${result.left.slice(0, 3).map((e: any) => e.context.map((c: any) => c.key).join('.') + '=' + JSON.stringify(e.value)).join(' | ')}`);
  return json;
}
/**
 * Sends one API action through the legacy store. The where text, usually the user's email, tells
 * in the failure line whose call it was.
 */
async function older(store: any, API: any, where = '') {
  const r: any = await store.dispatch({ API });
  // An answer without a payload counts as a failure even if the call was ok.
  if (!r.ok || r.payload == null) fail.push(`L ${where} ${API.route.domain} ${API.route.name} ${JSON.stringify(API.route.params)} ${r.status}`);
  return r;
}
// All calls wait for each other, hence the timeout of sixty seconds at the end.
it('all', async () => {
  // The copy fixes the list of users, even if a call were to add one to the state meanwhile.
  for (const user of [...state.users]) {
    // Has to precede the user's calls, since it points the token store and the fake at this user.
    const { store, token } = await logIn(user);
    // Asks for both values of the active filter.
    for (const active of [1, 0]) await older(store, { route: { domain: 'customerRequests', name: 'QUERY', query: { 'filter[active]': active, 'page[limit]': 0, 'page[offset]': 0 } } }, user.email);
    for (const r of state.requests.filter((x) => x.customerId === user.id)) {
      // getRequest is a thunk and not an API action, so it can't go through older and its result
      // is checked here.
      const got: any = await (store.dispatch as any)(getRequest({ requestId: r.uuid }));
      if (!got.ok) fail.push('L request ' + r.id);
      // Checks just these members, not the whole customer record.
      await newer(`/api/v1/requests/${r.uuid}`, map({ id: n, uuid: s, phone: optional(map({ number: s })) }), token);
    }
    const merchant = state.merchants.find((m) => m.userId === user.id);
    // The rest of the loop needs a merchant profile, so plain customers end here.
    if (!merchant) continue;
    // The merchant's views determine which requests are asked for, so each one is known to this
    // merchant.
    for (const v of state.requestViews.filter((x) => x.merchantId === merchant.id)) {
      // The parameter is called requestUuid but carries the numeric id as text.
      await older(store, { route: { domain: 'merchantRequests', name: 'GET', params: { requestUuid: String(v.requestId) } } }, user.email);
      await older(store, { route: { domain: 'merchantRequests', name: 'GET_MAKE_A_QUOTE_INFO', params: { requestUuid: String(v.requestId) } } }, user.email);
      // The same path gets the id here and the uuid for customers above, so both forms of address
      // are exercised.
      await newer(`/api/v1/requests/${v.requestId}`, inboxRequest, token);
      await newer(`/api/v1/requests/${v.requestId}/customer`, map({ email: s, name: s, surname: s, id: n, uuid: s }), token);
      await newer(`/api/v1/requests/${v.requestId}/merchants/self/info`, map({ contactType: s, merchantDistance: map({ linear: n }), quoteUuid: nullable(s) }), token);
      await newer(`/api/v1/requests/${v.requestId}/make-a-quote-info`, info, token);
    }
    for (const q of state.quotes.filter((x) => x.merchantId === merchant.id)) {
      await older(store, { route: { domain: 'merchantQuotes', name: 'GET', params: { quoteUuid: q.uuid } } }, user.email);
      await older(store, { route: { domain: 'messages', name: 'QUERY', params: { quoteId: String(q.id) } } }, user.email);
      // The quote itself is addressed by uuid, its messages on the next line by numeric id.
      await newer(`/api/v1/aggregate/merchant/quotes/${q.uuid}`, aggregate, token);
      await newer(`/api/v1/aggregate/global/quotes/${q.id}/messages`, list(message), token);
    }
    await newer('/api/v1/merchants/self/quote-templates?page[limit]=10&page[offset]=0', list(template), token);
    // The uuids are joined with %2C, the encoded comma. The exclamation mark relies on each
    // preference naming a tag that exists; a missing one would throw here.
    await newer('/api/v1/recommendations/tags?filter[tagUuids]=' + state.preferences.filter((p) => p.merchantId === merchant.id).map((p) => state.tags.find((x) => x.id === p.tagId)!.uuid).join('%2C') + '&page[limit]=10&page[offset]=0', list(fullTag), token);
  }
  // From here on the calls go out without a login, marked by auth: false or a missing token.
  const { store } = await logIn(state.users[0]);
  for (const tag of state.tags) {
    await older(store, { auth: false, route: { domain: 'tags', name: 'GET', params: { tagUuid: tag.uuid } } });
    await newer(`/api/v1/tags/${tag.id}`, fullTag);
    // Tag 522 is left out of the form calls, though the two calls above still cover it.
    if (tag.id !== 522) for (const intent of ['QUOTE', 'AVAILABILITY', 'QUESTION']) await older(store, { auth: false, route: { domain: 'forms', name: 'QUERY', params: { tagUuid: tag.uuid }, query: { intent } } });
  }
  // The services found are also printed for reading; older checks only that there is a payload.
  for (const q of ['', 'idra']) { await older(store, { auth: false, route: { domain: 'suggestions', name: 'TAGS', query: { q, 'page[limit]': 5 } } }); const r = await older(store, { auth: false, route: { domain: 'suggestions', name: 'SERVICES', query: { q, 'page[limit]': 5 } } }); console.log(JSON.stringify(r.payload)); }
  await older(store, { auth: false, route: { domain: 'taxonomy', name: 'QUERY' } });
  await older(store, { auth: false, route: { domain: 'tags', name: 'QUERY', query: { service: 401 } } });
  await older(store, { auth: false, route: { domain: 'merchantPotential', name: 'QUERY', query: { lat: 45.5, lng: 9.1, serviceId: 401 } } });
  await older(store, { auth: false, route: { domain: 'services', name: 'GET_RECOMMENDED', query: { selectedServices: '401' } } });
  // Fails if the sandbox noted a call as unknown, even when nothing landed in fail.
  expect(state.observations.unknownCalls).toEqual([]);
  // Printed before the last assertion, which throws on failure and shows no more than 25 entries;
  // this gives the full count.
  console.log(fail.length, state.observations.calls.length);
  // The slice keeps the output short without hiding a failure, as it is empty only when fail is.
  expect(fail.slice(0, 25)).toEqual([]);
}, 60000);
