/*
 * Turns a ticket that has been read into a stored request. The tag, the questions, the place, the
 * phone sharing, the files, the chosen merchants and the form of the number are checked first; the
 * customer, the phone and the request are written after that. A customer is looked up by email and
 * created only if unknown. The result also tells the caller whether the account is new and whether
 * the number is already verified.
 */
import type { User } from '../../data/types/accounts.ts';
import type { JobRequest } from '../../data/types/requests.ts';
import { createUser } from '../../data/users.ts';
import type { Call } from '../../http/Area.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { requireFiles } from '../../http/requireFiles.ts';
import { requirePhoneNumber } from '../../http/requirePhoneNumber.ts';
import { findUserByEmail } from '../../state/accounts.ts';
import { currentInstant, secondsFromNow } from '../../state/currentTime.ts';
import { savePhone } from '../../state/customerPhones.ts';
import { findByIdentifier } from '../../state/find.ts';
import { locate } from '../../state/nearestTown.ts';
import { takeId } from '../../state/takeId.ts';
import type { Ticket } from './readTicket.ts';

const day = 24 * 3600;

/**
 * Throws a 422 that names the offending field of the ticket. Where a value must be narrowed
 * afterwards, callers write "return refuse(...)", because the compiler doesn't take a bare call of
 * this const as the end of the flow.
 */
const refuse = (reason: string, field: string): never => {
  throw new Refusal(422, reason, errorCodes.invalidEntity, [{ field, code: errorCodes.invalidParameter }]);
};

/** Questions that aren't in the tag's form come from an answer that the app mixed up. */
function requireTag({ var: { state } }: Call, { taxonomy, questions }: Ticket) {
  const tag = findByIdentifier(state.tags, taxonomy.tag.uuid);
  const form = state.forms.find(({ tagId }) => tagId === tag?.id);
  // A tag can be asked for only if it exists, has a form and is active. The three cases share one
  // answer.
  if (tag === undefined || form === undefined || !tag.active)
    return refuse('Nobody can ask for this tag', 'taxonomy.tag');
  // Collects the questions of all variants, since the ticket doesn't say which variant was shown.
  // A question from any of them is accepted.
  const asked = Object.values(form.variants).flatMap((variant) => variant.questions);
  for (const { uuid } of questions) {
    // Some entries of a form have no uuid; the 'in' test skips them and lets the compiler read
    // uuid on the rest.
    const isAsked = asked.some((question) => 'uuid' in question && question.uuid === uuid);
    if (!isAsked) refuse(`The form has no question ${uuid}`, 'questions');
  }
  return tag;
}

function readLocation({ var: { state } }: Call, { geography }: Ticket) {
  const { latitude, longitude, fullAddress } = geography;
  // The older client sends null for what isn't a number.
  const point =
    latitude === null || longitude === null
      ? state.addresses.find((address) => address.fullAddress === fullAddress)
      : { latitude, longitude };
  // If either coordinate is null, the point comes from a known address with exactly the same text,
  // and a text that isn't among them is refused. With both coordinates given, the list of
  // addresses isn't consulted.
  return point === undefined ? refuse('The place is unknown', 'geography') : locate(state, fullAddress, point);
}

/** How merchants may reach the customer, asked in one of two ways. */
function readPhoneSharing(ticket: Ticket): Pick<JobRequest, 'phoneNumberShared' | 'phoneSharingChannel'> {
  const { phoneSharingWith, phoneSharingChannel = null, contactableViaPhoneCall, contactableViaWhatsApp } = ticket;
  // phoneSharingWith takes precedence: when it is present, the two contactable flags are ignored.
  if (phoneSharingWith === 'NOBODY') return { phoneNumberShared: false, phoneSharingChannel: null };
  if (phoneSharingWith === 'ALL_MERCHANTS') {
    if (phoneSharingChannel === null) return refuse('The channel is missing', 'phoneSharingChannel');
    return { phoneNumberShared: true, phoneSharingChannel };
  }
  // Both flags are needed in this form of the question. A missing one is refused and not read as a
  // no.
  if (contactableViaPhoneCall === undefined || contactableViaWhatsApp === undefined) {
    return refuse('The ticket says nothing about calls', 'contactableViaPhoneCall');
  }
  // Calls and WhatsApp give PHONE_AND_WHATSAPP, calls alone ONLY_PHONE. Below, WhatsApp alone
  // gives ONLY_WHATSAPP, and neither gives an unshared number with a null channel. So the channel
  // is null exactly when the number isn't shared.
  if (contactableViaPhoneCall) {
    const channel = contactableViaWhatsApp ? 'PHONE_AND_WHATSAPP' : 'ONLY_PHONE';
    return { phoneNumberShared: true, phoneSharingChannel: channel };
  }
  return {
    phoneNumberShared: contactableViaWhatsApp,
    phoneSharingChannel: contactableViaWhatsApp ? 'ONLY_WHATSAPP' : null,
  };
}

function createCustomer({ var: { state } }: Call, { customer }: Ticket): User {
  // The account has no password yet, and the email is stored trimmed and in lower case. Missing
  // names become empty strings.
  const user = createUser({
    id: takeId(state),
    email: customer.email.trim().toLowerCase(),
    password: null,
    name: customer.name ?? '',
    surname: customer.surname ?? '',
    roles: ['CUSTOMER'],
  });
  // Marketing stays off unless the ticket says yes; the other settings keep what createUser gave
  // them.
  user.notifications = {
    ...user.notifications,
    global: { ...user.notifications.global, marketing: customer.marketingConsent ?? false },
  };
  state.users.push(user);
  return user;
}

/** Makes the request, and an account for a customer whom nobody knows yet. */
export function createRequest(call: Call, ticket: Ticket) {
  const { state } = call.var;
  const tag = requireTag(call, ticket);
  const location = readLocation(call, ticket);
  const sharing = readPhoneSharing(ticket);
  const files = requireFiles(
    call,
    ticket.attachments.paths.filter((path) => path !== null),
  );
  const selectedMerchants = ticket.selectedMerchants ?? [];
  // Finds the first chosen merchant that the state doesn't know. One unknown uuid refuses the
  // whole ticket.
  const stranger = selectedMerchants.find((uuid) => !state.merchants.some((merchant) => merchant.uuid === uuid));
  if (stranger !== undefined) refuse(`There is no merchant ${stranger}`, 'selectedMerchants');

  // Checked before an account is made, so a bad number doesn't leave a new customer behind.
  const number = ticket.customer.phone === undefined ? undefined : requirePhoneNumber(ticket.customer.phone);

  const known = findUserByEmail(state, ticket.customer.email);
  // The first write to the state here. For a known customer the name and the marketing consent in
  // the ticket are not applied; only createCustomer uses them.
  const customer = known ?? createCustomer(call, ticket);
  // A user who has only been a merchant becomes a customer as well by posting a request.
  if (!customer.roles.includes('CUSTOMER')) customer.roles = [...customer.roles, 'CUSTOMER'];
  const phone = number === undefined ? null : savePhone(state, customer, number);
  // False without a number as well, although such a request starts as 'VALIDATED'. Only a number
  // that still has to be verified leads to 'NEW'.
  const isVerified = phone?.verificationStatus === 'VERIFIED';

  const now = currentInstant(state);
  // Takes the number out of timings such as 'within-15-days', which gives '15' and later a date 15
  // × 86400 = 1296000 seconds ahead. For 'date', 'month' and 'no-date' it is undefined, and the
  // date is then the ticket's when, or null.
  const days = /^within-(\d+)-days$/.exec(ticket.timingValue)?.[1];
  // The request expires ten days from now whatever its timing says. The ticket is kept whole next
  // to the values derived from it. An email that starts with 'optional' makes verification
  // optional, which is a switch for trying out that path.
  const request: JobRequest = {
    ...sharing,
    id: takeId(state),
    uuid: crypto.randomUUID(),
    customerId: customer.id,
    tagId: tag.id,
    // Without a number there is nothing to verify.
    status: phone === null || isVerified ? 'VALIDATED' : 'NEW',
    statusChangedAt: now,
    rejectionReason: null,
    createdAt: now,
    approvedAt: null,
    expiresAt: secondsFromNow(state, 10 * day),
    hired: false,
    hiredFlow: null,
    location,
    addressType: ticket.geography.addressType,
    questions: ticket.questions,
    schedule: {
      timing: ticket.timingValue,
      label: ticket.timing,
      description: ticket.timing,
      date: days === undefined ? (ticket.when ?? null) : secondsFromNow(state, Number(days) * day),
    },
    attachments: { description: ticket.attachments.description, files },
    phoneNumber: phone?.number ?? null,
    verificationOptional: ticket.customer.email.startsWith('optional'),
    selectedMerchants,
    ticket,
  };
  state.requests.push(request);
  return { request, customer, isNewCustomer: known === undefined, isVerified };
}
