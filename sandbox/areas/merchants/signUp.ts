/*
 * Turns one sign-up body into a user, a merchant and a wallet, tied together by the user's id.
 * `checkAccount` refuses what is taken or unwanted, `createAccount` then builds the parts and
 * stores them, and the route decides how the login code reaches the client. Certain beginnings of
 * the address (`fail`, `taken`, `confirm`, `noaltk`) let a client call up outcomes that are
 * otherwise hard to reach.
 */
import { Hono } from 'hono';
import { createMerchant } from '../../data/merchants.ts';
import { createWallet } from '../../data/payments.ts';
import type { State } from '../../data/types/state.ts';
import { createUser, defaultNotifications } from '../../data/users.ts';
import type { Area, Call } from '../../http/Area.ts';
import { isOlderClient } from '../../http/callers.ts';
import { errorCodes, type FieldError, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { emailAddress, flag, integer, listOf, number, oneOf, optional, record, text } from '../../http/readers.ts';
import { requirePhoneNumber } from '../../http/requirePhoneNumber.ts';
import { createAutologinCode, findUserByEmail } from '../../state/accounts.ts';
import { currentInstant } from '../../state/currentTime.ts';
import { createMerchantPhone } from '../../state/merchantPhones.ts';
import { locate } from '../../state/nearestTown.ts';
import { offerServices } from '../../state/offerTags.ts';
import { takeId } from '../../state/takeId.ts';
import { userRecord } from '../../views/userRecord.ts';

/** How somebody becomes a merchant. */
export const signUp: Area = new Hono();

const readAccount = record({
  email: emailAddress,
  name: text,
  surname: text,
  password: text,
  marketingConsent: optional(flag),
  merchant: record({
    name: text,
    // The older client leaves out coordinates that it doesn't have.
    locality: record({ fullAddress: text, latitude: optional(number), longitude: optional(number) }),
    maximumWorkingDistance: optional(oneOf('5', '10', '20', '50', '100', '200', '300', 'unlimited')),
    phone: record({ number: text }),
    taxonomy: record({ serviceGroups: optional(listOf(integer)), services: optional(listOf(integer)) }),
  }),
  ppr: optional(oneOf(1)),
  requestId: optional(text),
  analytics: record({}),
});

type Account = ReturnType<typeof readAccount>;

/** Both can be wrong at once, and the app then tells both. */
function checkAccount(state: State, { email, merchant }: Account): void {
  // An address that starts with `taken` counts as used even if nobody has it.
  const isTaken = email.startsWith('taken') || findUserByEmail(state, email) !== undefined;
  const isRefused = merchant.locality.fullAddress.includes('Refused');
  const details: FieldError[] = [
    ...(isTaken ? [{ field: 'email', code: errorCodes.integrityViolation }] : []),
    ...(isRefused ? [{ field: 'merchant.locality', code: errorCodes.invalidParameter }] : []),
  ];
  if (details.length > 0) throw new Refusal(422, 'The account is refused', errorCodes.invalidEntity, details);
}

function readLocality({ addresses }: State, { latitude, longitude, fullAddress }: Account['merchant']['locality']) {
  // Coordinates count only as a pair; with one missing, the address text decides. The test is for
  // undefined, so a coordinate of 0 is valid.
  if (latitude !== undefined && longitude !== undefined) return { latitude, longitude };
  // The text must match a known address exactly, capitals and spaces included.
  const known = addresses.find((address) => address.fullAddress === fullAddress);
  if (known !== undefined) return known;
  throw new Refusal(422, 'The place is unknown', errorCodes.invalidEntity, [
    { field: 'merchant.locality', code: errorCodes.invalidParameter },
  ]);
}

function readServices({ services }: State, { taxonomy }: Account['merchant']): number[] {
  const { serviceGroups = [], services: serviceIds = [] } = taxonomy;
  // Groups and single services add up. Walking the catalogue gives each service once, even if it
  // is named both ways. An unknown id is passed over here, and only an empty choice is refused,
  // while `changeProfile` refuses any unknown service.
  const chosen = services.filter(({ id, groupId }) => serviceIds.includes(id) || serviceGroups.includes(groupId));
  if (chosen.length === 0) throw new Refusal(422, 'No service is chosen', errorCodes.invalidEntity);
  return chosen.map(({ id }) => id);
}

function createAccount({ var: { state } }: Call, account: Account) {
  const { merchant: profile, marketingConsent = false } = account;
  // Place, services and phone can each be refused, so they are settled before an id is taken or
  // anything is stored.
  const location = locate(state, profile.locality.fullAddress, readLocality(state, profile.locality));
  const serviceIds = readServices(state, profile);
  const phone = createMerchantPhone(requirePhoneNumber(profile.phone.number));

  // The address is stored trimmed and in lower case. Marketing is off unless the body agrees to
  // it, and WhatsApp starts off in any case.
  const user = createUser({
    id: takeId(state),
    email: account.email.trim().toLowerCase(),
    password: account.password,
    passwordChangedAt: currentInstant(state),
    name: account.name,
    surname: account.surname,
    roles: ['MERCHANT'],
    notifications: { ...defaultNotifications, global: { marketing: marketingConsent, whatsapp: false } },
  });
  // Taken ahead of the merchant because the slug ends with it.
  const id = takeId(state);
  // An empty business name falls back to the person's own name.
  const name = profile.name || `${account.name} ${account.surname}`;
  // `Anna Impianti` with id 120 gets the slug `anna-impianti-120`. Each run of other characters
  // becomes one hyphen, accented letters too, and the id keeps merchants of the same name apart.
  // MISSING_INFO is the status from which a first tax code starts the identity check.
  const merchant = createMerchant({
    id,
    userId: user.id,
    slug: `${name.toLowerCase().replace(/[^a-z\d]+/g, '-')}-${id}`,
    name,
    activityType: null,
    locality: location,
    maximumWorkingDistance: profile.maximumWorkingDistance ?? '50',
    phone,
    verificationStatus: 'MISSING_INFO',
    firstQuote: true,
  });
  state.users.push(user);
  state.merchants.push(merchant);
  state.wallets.push(createWallet({ userId: user.id }));
  offerServices(state, merchant, serviceIds);
  return user;
}

signUp.post('/api/v1/users', async (call) => {
  const { state } = call.var;
  // Older clients are let through without the header. This is checked before the body is read, so
  // a wrong body can't hide it.
  if (!isOlderClient(call) && call.req.header('X-Tarvelino-Experiment') !== 'merchant-onboarding@VARIANT') {
    throw new Refusal(400, 'The way of signing up is missing', errorCodes.missingParameter);
  }
  const account = await readBody(call, readAccount);
  // Comes before the other checks, so such an address gets the 500 even if its place would be
  // refused as well.
  if (account.email.startsWith('fail')) throw new Refusal(500, 'The address asks for a failure');
  checkAccount(state, account);
  const user = createAccount(call, account);
  const code = createAutologinCode(state, user.id);

  // The stored address is tested here, so `Confirm@` works like `confirm@`. The account already
  // exists at this point; the answer is an empty 202, and the code is found only in the link of
  // the noted mail.
  if (user.email.startsWith('confirm')) {
    const link = `${state.origin}/authentication/autologin/${code}`;
    state.observations.mails.push({ kind: 'confirm-email', to: user.email, link, sentAt: currentInstant(state) });
    return call.json({}, 202);
  }
  // The account is created either way; a `noaltk` address just gets no code in the answer, so its
  // owner has to log in with the password.
  if (!user.email.startsWith('noaltk')) call.header('X-Tarvelino-Autologin-Code', code);
  return call.json(userRecord(user), 201);
});
