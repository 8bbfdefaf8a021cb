import { Hono } from 'hono';
import type { Card } from '../../data/types/payments.ts';
import type { Area, Call } from '../../http/Area.ts';
import { answerNothing } from '../../http/answers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { flag, oneOf, record, text } from '../../http/readers.ts';
import { takeId } from '../../state/takeId.ts';
import { requireWallet } from './access.ts';

/** The cards that a merchant keeps with the payment provider. */
export const cards: Area = new Hono();

const path = '/api/v1/users/self/cards';

const cardRecord = ({ userId: _, ...card }: Card) => card;

const cardsOf = (call: Call, owner: number) => call.var.state.cards.filter(({ userId }) => userId === owner);

function requireCard(call: Call) {
  const { user, wallet } = requireWallet(call);
  const own = cardsOf(call, user.id);
  const card = own.find(({ id }) => id === call.req.param('cardId'));
  if (card === undefined) throw new Refusal(404, 'The merchant has no such card');
  return { card, own, wallet };
}

/** Exactly one card is charged. */
function makePrimary(cardsOfOwner: readonly Card[], chosen: Card): void {
  for (const card of cardsOfOwner) card.primary = card === chosen;
}

cards.get(path, (call) => call.json(cardsOf(call, requireWallet(call).user.id).map(cardRecord)));

/** The provider's own forms are filled in with this; it is good for a single card. */
cards.post('/api/v1/users/self/card-secret', (call) => {
  requireWallet(call);
  const [intent, secret] = [crypto.randomUUID(), crypto.randomUUID()].map((uuid) => uuid.replaceAll('-', ''));
  return call.json({ clientSecret: `seti_${intent}_secret_${secret}` });
});

/** Networks of the numbers that providers give out for trying. */
const brands: Record<string, Card['brand']> = {
  '4242': 'Visa',
  '4444': 'MasterCard',
  '5100': 'MasterCard',
  '0005': 'American Express',
};

/** The app's play card field writes the last digits and the expiry into the id of the payment method. */
function readCard(token: string): Pick<Card, 'brand' | 'expiringMonth' | 'expiringYear' | 'last4Digits'> {
  const [, last4Digits, month, year] = /^pm_card_(\d{4})_(\d\d)(\d\d)$/.exec(token) ?? [];
  if (last4Digits === undefined) throw new Refusal(422, 'The card is refused', errorCodes.invalidEntity);
  return {
    brand: brands[last4Digits] ?? 'Unknown',
    last4Digits,
    expiringMonth: String(Number(month)),
    expiringYear: `20${year}`,
  };
}

cards.post(path, async (call) => {
  const { user } = requireWallet(call);
  const { state } = call.var;
  const { primary, token } = await readBody(call, record({ primary: flag, token: text }));
  const details = readCard(token);
  const isSame = (other: Card) =>
    other.userId === user.id &&
    other.last4Digits === details.last4Digits &&
    other.expiringMonth === details.expiringMonth &&
    other.expiringYear === details.expiringYear;
  // The same piece of plastic takes the place of its older record, and that one's rank.
  const replaced = state.cards.find(isSame);
  const card: Card = {
    ...details,
    id: `card-${takeId(state)}`,
    userId: user.id,
    name: `${user.name} ${user.surname}`,
    primary: primary || (replaced?.primary ?? false),
  };
  state.cards = [...state.cards.filter((other) => other !== replaced), card];
  if (card.primary) makePrimary(cardsOf(call, user.id), card);
  return call.json(cardRecord(card), 201);
});

cards.patch(`${path}/:cardId`, async (call) => {
  const { card, own } = requireCard(call);
  await readBody(call, record({ primary: oneOf(true) }));
  makePrimary(own, card);
  return answerNothing(call);
});

cards.delete(`${path}/:cardId`, (call) => {
  const { card, own, wallet } = requireCard(call);
  const { state } = call.var;
  if (card.primary && (own.length > 1 || wallet.autorecharge.paymentMethod === 'STRIPE')) {
    throw new Refusal(422, 'The card is still needed', errorCodes.logicalConstraintViolation);
  }
  state.cards = state.cards.filter((other) => other !== card);
  return answerNothing(call);
});
