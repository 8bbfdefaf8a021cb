/*
 * Lets the customer who received a quote answer it, hire its merchant or deal with the review
 * reminder. Both routes start from requireReceivedQuote, which yields the quote, its request and
 * the customer, and then change the shared state in place. The POST turns the name of an answer
 * into a chat message; the PATCH can settle the whole request. Answering with anything but a
 * refusal, and hiring, both go through engageQuote with the same reason. Neither route returns
 * data.
 */
import { Hono } from 'hono';
import type { User } from '../../data/types/accounts.ts';
import type { MessageType } from '../../data/types/requests.ts';
import type { Area } from '../../http/Area.ts';
import { answerNothing } from '../../http/answers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { changes, oneOf, optional, record } from '../../http/readers.ts';
import { addMessage } from '../../state/addMessage.ts';
import { currentInstant } from '../../state/currentTime.ts';
import { phoneOfRequest } from '../../state/customerPhones.ts';
import { engageQuote } from '../../state/engageQuote.ts';
import { related } from '../../state/find.ts';
import { answerReminder, readReminder } from '../requests/reminders.ts';
import { requireReceivedQuote } from './access.ts';

/** What a customer does with a quote. */
export const customerQuotes: Area = new Hono();

type Answer = { type: MessageType; body: string };

/** The app sends only the name of the answer; the words are the marketplace's. */
const answers = {
  // ACCEPT and PHONE_CALL produce ordinary 'message' entries that read as if the customer had
  // typed them, while CALL_ME and REFUSE use their own types and speak of the customer in the
  // third person.
  ACCEPT: () => ({ type: 'message', body: 'Mi interessa.' }),
  CALL_ME: ({ name, surname }) => ({ type: 'PRO092', body: `${name} ${surname} aspetta una telefonata` }),
  PHONE_CALL: (_, number) => ({
    type: 'message',
    body: number === undefined ? 'Quando posso chiamare?' : `Questo è il mio numero: ${number}`,
  }),
  REFUSE: ({ name, surname }) => ({ type: 'PRO093', body: `${name} ${surname} ha rifiutato il preventivo` }),
} satisfies Record<string, (customer: User, verifiedNumber?: string) => Answer>;

customerQuotes.post('/api/v1/quotes/:quote/activities', async (call) => {
  const { state } = call.var;
  const { quote, request, user } = requireReceivedQuote(call);
  const { name } = await readBody(call, record({ name: oneOf('ACCEPT', 'CALL_ME', 'PHONE_CALL', 'REFUSE') }));
  const phone = phoneOfRequest(state, request);
  // The number is handed over only once it is verified. With a missing or unverified phone,
  // PHONE_CALL falls back to asking when to call, so an unverified number never gets into the
  // text.
  const answer: Answer = answers[name](user, phone?.verificationStatus === 'VERIFIED' ? phone.number : undefined);
  addMessage(state, quote.id, { senderId: user.id, ...answer });
  // A refusal leaves a message but doesn't engage the quote.
  if (name !== 'REFUSE') engageQuote(state, quote, 'PAID_BY_CONSUMER_VIEWING_REPLY');
  return answerNothing(call);
});

customerQuotes.patch('/api/v1/quotes/:quote', async (call) => {
  const { state } = call.var;
  const { quote, request, user } = requireReceivedQuote(call);
  const { hired, reviewFlow } = await readBody(
    call,
    changes({ hired: optional(oneOf(true)), reviewFlow: optional(readReminder) }),
  );
  if (reviewFlow !== undefined) quote.reviewFlow = answerReminder(state, reviewFlow);
  if (hired) {
    // One request can be hired for only once. This check has to come before engageQuote and the
    // writes below, or a second hire would overwrite the winner.
    if (request.hired) throw new Refusal(422, 'Somebody has been hired', errorCodes.requestAlreadyHired);
    engageQuote(state, quote, 'PAID_BY_CONSUMER_VIEWING_REPLY');
    request.hired = true;
    // Every quote of the request gets a result, not just this one. With quotes A, B and C on the
    // request and B hired, B.won becomes 'ME' and A and C get 'OTHER'; quotes of other requests
    // are untouched.
    for (const other of state.quotes) if (other.requestId === request.id) other.won = other === quote ? 'ME' : 'OTHER';
    quote.status = 'HIRED';
    quote.hiredAt = currentInstant(state);
    // Opens the merchant's route for review requests, which refuses any status but 'ENABLED'.
    quote.reviewRequestStatus = 'ENABLED';
    const merchant = related(state.merchants, quote.merchantId);
    // Both sides read the same words.
    const body = `${user.name} ${user.surname} ha scelto ${merchant.name} per il lavoro`;
    addMessage(state, quote.id, { senderId: user.id, type: 'PRO041', body });
    addMessage(state, quote.id, { senderId: merchant.userId, type: 'PRO231', body: 'Chiedi una recensione' });
  }
  return answerNothing(call);
});
