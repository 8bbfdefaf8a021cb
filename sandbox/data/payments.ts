/*
 * Seeds what merchants can buy, what they own and what they have spent. Packs and wallets are made
 * by laying a few differing fields over defaults, while the balance history repeats a short list
 * of movements for user 4. Records refer to each other by plain ids, such as a wallet's `packId`,
 * which nothing here checks. Expiry dates and card years are counted from the timeline, so they
 * keep their meaning whatever the starting moment.
 */
import { seedUuid } from './seedUuid.ts';
import type { Timeline } from './timeline.ts';
import type { BalanceEntry, BalanceReason, Card, CreditPack, Wallet } from './types/payments.ts';
import type { Amount } from './types/primitives.ts';
import type { State } from './types/state.ts';

/** An amount of euro cents with its 22 percent of tax. */
function amount(grossAmount: number): Amount {
  // A gross 2999 gives 2458.2, rounded to 2458.
  const netAmount = Math.round(grossAmount / 1.22);
  // The tax is what remains, here 541, and not rounded by itself, so net and tax always add up to
  // the gross amount.
  return { grossAmount, netAmount, vatAmount: grossAmount - netAmount };
}

/**
 * `full` must be above zero, since the percentage divides by it. From 7499 to 6499 the discount is
 * 1000 cents, or 13 percent after rounding. Fields in `pack` win over everything computed.
 */
function createPack(credits: number, full: number, discounted: number, pack: Partial<CreditPack>): CreditPack {
  const productId = `tarvelino.credits.${credits}`;
  return {
    id: `pack-${credits}`,
    name: `${credits} crediti`,
    creditsInCents: credits * 100,
    price: {
      discountAmount: full - discounted,
      discountPercentage: Math.round((1 - discounted / full) * 100),
      full: amount(full),
      discounted: amount(discounted),
    },
    googlePlayStoreProductId: productId,
    appleAppStoreProductId: productId,
    preselected: false,
    bestSeller: false,
    badge: null,
    promo: false,
    promoExpiresAt: null,
    flat: false,
    flatExpiresAt: null,
    autorecharge: false,
    createdAt: null,
    ...pack,
  };
}

/**
 * The recharge pack replaces its derived id `pack-20` with the one that the wallets name in
 * `packId`; the two have to change together. Its store ids are null, unlike those of the other
 * packs.
 */
const seedCreditPacks = ({ ahead }: Timeline): CreditPack[] => [
  createPack(10, 2999, 2999, {}),
  createPack(25, 7499, 6499, { preselected: true, bestSeller: true, badge: 'Più venduto' }),
  createPack(50, 14999, 11999, { promo: true, promoExpiresAt: ahead({ days: 12 }) }),
  createPack(20, 5999, 4999, {
    id: 'autorecharge-20',
    name: 'Ricarica automatica',
    autorecharge: true,
    googlePlayStoreProductId: null,
    appleAppStoreProductId: null,
  }),
];

const noAutorecharge: Wallet['autorecharge'] = { canActivate: true, active: false, packId: null, paymentMethod: null };

/**
 * A hundred of these cents make one credit, so a wallet with nothing but a `userId` starts with 5
 * credits.
 */
export const createWallet = (wallet: Pick<Wallet, 'userId'> & Partial<Wallet>): Wallet => ({
  creditsInCents: 500,
  hasPaid: false,
  insolvent: false,
  flatExpiresAt: null,
  autorecharge: noAutorecharge,
  ...wallet,
});

/**
 * `as const` keeps `STRIPE` a literal type; as a plain string it would not fit a union of payment
 * methods.
 */
const recharged = { canActivate: true, active: true, packId: 'autorecharge-20', paymentMethod: 'STRIPE' } as const;

/**
 * Zero credits occur twice with different meanings: user 9 has none and can't activate the
 * recharge, while user 10 has a flat rate for 45 more days. User 8 is below zero and insolvent
 * although the recharge is active.
 */
const seedWallets = ({ ahead }: Timeline): Wallet[] =>
  [
    { userId: 4, creditsInCents: 1250, hasPaid: true, autorecharge: recharged },
    { userId: 5 },
    { userId: 6, creditsInCents: 800 },
    { userId: 7 },
    { userId: 8, creditsInCents: -350, hasPaid: true, insolvent: true, autorecharge: recharged },
    { userId: 9, creditsInCents: 0, autorecharge: { ...noAutorecharge, canActivate: false } },
    { userId: 10, creditsInCents: 0, hasPaid: true, flatExpiresAt: ahead({ days: 45 }) },
    { userId: 11, creditsInCents: 2000, hasPaid: true },
    ...[41, 42, 43, 44, 45].map((userId) => ({ userId })),
  ].map(createWallet);

/**
 * A null amount stands for unlimited credits, which is different from the 0 of a deleted request.
 */
type Movement = [reason: BalanceReason, creditAmountInCents: number | null, details: string | null, link?: string];

/** Ten kinds of movement, over and over; a charge leads to its quote, a purchase to a page of the marketplace's site. */
const movementsOf = (origin: string): Movement[] => [
  [
    'QUOTE_ENGAGEMENT_FROM_GENERIC_REQUEST',
    -250,
    'Idraulico a Milano',
    `/dashboard/merchant/quotes/${seedUuid('quote', 1106)}`,
  ],
  ['PURCHASE', 2500, 'Pacchetto da 25 crediti', `${origin}/ricevute`],
  [
    'QUOTE_ENGAGEMENT_FROM_DIRECT_REQUEST',
    -350,
    'Caldaia a Monza',
    `/it/dashboard/merchant/quotes/${seedUuid('quote', 1109)}`,
  ],
  ['REFUND', 250, 'Idraulico a Milano'],
  ['QUOTE_ENGAGEMENT', -220, 'Posa piastrelle a Milano'],
  ['GIFT', 500, 'Benvenuto su Tarvelino'],
  ['DIRECT_BILLING', -300, 'Elettricista a Milano'],
  ['REQUEST_DELETED', 0, 'Il cliente ha eliminato la richiesta'],
  ['ADJUSTMENT', -50, null],
  ['UNLIMITED_CREDITS', null, 'Crediti illimitati per 30 giorni'],
];

function seedBalanceEntries({ ago }: Timeline, origin: string): BalanceEntry[] {
  const movements = movementsOf(origin);
  // Ten movements fill 45 entries in four full rounds, plus the first five once more.
  return Array.from({ length: 45 }, (_, index) => {
    // The remainder always falls within the list, so the GIFT fallback only satisfies the type
    // checker. Index 12 takes movement 2. A movement without a link gets null.
    const [reason, creditAmountInCents, details, link = null] = movements[index % movements.length] ?? [
      'GIFT',
      100,
      null,
    ];
    // Newest first, a little over four days apart: index 0 lies 1 day back, index 1 lies 5 days
    // and 1 hour back.
    return {
      uuid: seedUuid('balance', index + 1),
      userId: 4,
      createdAt: ago({ days: 1 + index * 4, hours: index }),
      creditAmountInCents,
      details,
      isFlat: reason === 'UNLIMITED_CREDITS',
      link,
      reason,
    };
  });
}

function seedCards({ now }: Timeline): Card[] {
  // Years relative to `now` keep `card-2` expired and the other two valid at any starting moment.
  const year = new Date(now).getUTCFullYear();
  return [
    {
      id: 'card-1',
      userId: 4,
      brand: 'Visa',
      name: 'Marco Rinaldi',
      last4Digits: '4242',
      expiringMonth: '9',
      expiringYear: String(year + 3),
      primary: true,
    },
    {
      id: 'card-2',
      userId: 4,
      brand: 'MasterCard',
      name: 'Marco Rinaldi',
      last4Digits: '5100',
      expiringMonth: '4',
      expiringYear: String(year - 1),
      primary: false,
    },
    // The bank refuses every payment from this one.
    {
      id: 'card-3',
      userId: 8,
      brand: 'Visa',
      name: 'Ivo Galli',
      last4Digits: '0002',
      expiringMonth: '11',
      expiringYear: String(year + 2),
      primary: true,
    },
  ];
}

/** Credits, and how merchants pay for them. */
export const seedPayments = (
  timeline: Timeline,
  origin: string,
): Pick<State, 'balanceEntries' | 'cards' | 'creditPacks' | 'payPalAccounts' | 'transactions' | 'wallets'> => ({
  balanceEntries: seedBalanceEntries(timeline, origin),
  cards: seedCards(timeline),
  creditPacks: seedCreditPacks(timeline),
  payPalAccounts: [{ userId: 4, email: 'marco@demo.example', createdAt: timeline.ago({ days: 120 }) }],
  transactions: [],
  wallets: seedWallets(timeline),
});
