/*
 * Seeds the settings that merchants keep for their tags. seedPreferences expands the table of
 * merchants and tags into default preferences, then lays richer settings over three tags of
 * merchant 104. Those settings use the price policies and accepted jobs defined as constants above
 * it, which are built from small question helpers. The constants are shared between calls, while
 * the defaults are created anew for each pair of merchant and tag.
 */
import { seedUuid } from './seedUuid.ts';
import type { Preference, PricedQuestion, PricePolicy } from './types/merchants.ts';

/**
 * Builds a question whose answers carry a price; an amount of null means that no price applies.
 * The number has to be unique among the questions here, because the seeds derive from it: question
 * 3 uses 900003, and its answers 900030 and 900031. With more than ten answers, the seeds would
 * run into those of the next number.
 */
const question = (number: number, label: string, prices: [label: string, amount: number | null][]): PricedQuestion => ({
  uuid: seedUuid('question', 900_000 + number),
  label,
  answers: prices.map(([answer, amount], index) => ({
    uuid: seedUuid('answer', 900_000 + number * 10 + index),
    label: answer,
    price: { amount, type: amount === null ? 'PRICE_NOT_APPLIABLE' : 'PRICE_FIXED' },
  })),
});

/**
 * Like question, but an answer leads to a further question instead of a price. Inner is whatever
 * the level below returns, so nest can also hold another nest. Both helpers draw on the same
 * numbering.
 */
const nest = <Inner>(number: number, label: string, inner: [label: string, question: Inner][]) => ({
  uuid: seedUuid('question', 900_000 + number),
  label,
  answers: inner.map(([answer, nested], index) => ({
    uuid: seedUuid('answer', 900_000 + number * 10 + index),
    label: answer,
    question: nested,
  })),
});

const callOut: PricePolicy = {
  type: '1D',
  question: question(1, 'Quanto chiedi per l’uscita?', [
    ['In città', 40],
    ['Fuori città', 65],
    ['Di notte', null],
  ]),
};

/**
 * The type goes with the depth of the questions: 2D takes two answers to reach a price. Bagno and
 * then Sifone gives 60, while Cucina and then Sifone gives 55.
 */
const byRoom: PricePolicy = {
  type: '2D',
  question: nest(2, 'Dove si lavora?', [
    [
      'Bagno',
      question(3, 'Quale intervento?', [
        ['Sifone', 60],
        ['Rubinetto', 75],
      ]),
    ],
    [
      'Cucina',
      question(4, 'Quale intervento?', [
        ['Sifone', 55],
        ['Lavastoviglie', 80],
      ]),
    ],
  ]),
};

/**
 * Three answers lead to a price here: A condensazione, Oltre 24 kW and Manutenzione give 120.
 */
const boilers: PricePolicy = {
  type: '3D',
  question: nest(5, 'Quale tipo di caldaia?', [
    [
      'A condensazione',
      nest(6, 'Di quale potenza?', [
        [
          'Fino a 24 kW',
          question(7, 'Che cosa si deve fare?', [
            ['Manutenzione', 90],
            ['Sostituzione', 1400],
          ]),
        ],
        [
          'Oltre 24 kW',
          question(8, 'Che cosa si deve fare?', [
            ['Manutenzione', 120],
            ['Sostituzione', 1900],
          ]),
        ],
      ]),
    ],
  ]),
};

/**
 * The question and its first answer have the same wording as those createRequest gives to requests
 * with tag 507, but they are seeded from other numbers.
 */
const acceptedJobs: Preference['jobPreference'] = {
  questions: [
    {
      uuid: seedUuid('question', 50_700),
      label: 'Di quale intervento hai bisogno?',
      answers: [
        { uuid: seedUuid('answer', 50_700), label: 'Riparazione di una perdita', accepted: true },
        { uuid: seedUuid('answer', 50_701), label: 'Scarico otturato', accepted: true },
        { uuid: seedUuid('answer', 50_702), label: 'Sostituzione di un rubinetto', accepted: false },
      ],
    },
  ],
};

/** What a merchant's settings for a tag are until somebody changes them. */
export const createPreference = (merchantId: number, tagId: number): Preference => ({
  merchantId,
  tagId,
  maximumWorkingDistance: '50',
  calendarPreference: null,
  jobPreference: null,
  pricePolicies: [],
  budget: {
    credits: {
      budget: { current: 20, max: 80, min: 5, next: null },
      forecasted: { outstanding: 6, total: 20 },
      left: 12,
      used: 8,
    },
    multipliers: { maxQuoteEngagement: 3, minQuoteEngagement: 1, numQuote: 5 },
    quotes: { done: 4, outstanding: 2 },
  },
});

/** Tags by merchant; a merchant with a single one can't give it up. */
const tagsOfMerchants: [merchantId: number, tagIds: number[]][] = [
  [104, [507, 504, 512, 515, 525, 511]],
  [105, [502]],
  [106, [513, 522]],
  [107, [502, 522]],
  [108, [512, 511]],
  [109, [509, 510]],
  [110, [501]],
  [111, [508, 525]],
  [141, [507, 504, 520]],
  [142, [502]],
  [143, [515, 508, 507]],
  [144, [507, 519]],
  [145, [507, 504]],
];

export function seedPreferences(): Preference[] {
  const preferences = tagsOfMerchants.flatMap(([merchantId, tagIds]) =>
    tagIds.map((tagId) => createPreference(merchantId, tagId)),
  );
  // Fields left out of a refinement keep their default: tag 515 changes the distance alone, and
  // tag 504 stays at '50'.
  const refinements: [tagId: number, Partial<Preference>][] = [
    [
      507,
      {
        maximumWorkingDistance: '25',
        calendarPreference: { kind: 'DAILY', unavailabilities: [['saturday', 'sunday']] },
        jobPreference: acceptedJobs,
        pricePolicies: [callOut, byRoom],
      },
    ],
    [504, { calendarPreference: { kind: 'ALWAYS', unavailabilities: [] }, pricePolicies: [boilers] }],
    [515, { maximumWorkingDistance: 'unlimited' }],
  ];
  return preferences.map((preference) => {
    // The merchant is checked as well, because others have these tags too: merchant 141 also holds
    // 507 and 504 and keeps the defaults for both.
    const refinement = refinements.find(([tagId]) => preference.merchantId === 104 && preference.tagId === tagId);
    // Without a refinement this spreads undefined, which adds nothing. The refinement comes last
    // so that its fields win.
    return { ...preference, ...refinement?.[1] };
  });
}
