/*
 * Builds the tags from compact rows in three layers: the row's own values, defaults shared by all,
 * and the exceptions in `special`. `createTag` puts the layers together, and `seedTags` runs it
 * over both tables, ranking only the popular ones. Each row names its service by the id used in
 * the service tree.
 */
import { seedUuid } from './seedUuid.ts';
import type { Tag } from './types/catalogue.ts';

/** Beginnings of uuids whose other parts are alike. */
const tagUuid = (start: string) => `${start}-ef24-11e8-a21b-02286126d5c8`;

/**
 * `uuidStart` is only the first eight digits; `tagUuid` adds the rest, so it has to differ from
 * row to row.
 */
type Row = [id: number, uuidStart: string, serviceId: number, name: string, suggestions: Tag['priceSuggestions']];

/**
 * `as const` keeps the type a literal; as a plain string it wouldn't fit `priceSuggestions`.
 */
const fixed = (min: number, max: number) => ({ type: 'PRICE_FIXED' as const, min, max });
const hourly = (min: number, max: number) => ({ type: 'PRICE_HOURLY' as const, min, max });
const interval = (min: number, max: number) => ({ type: 'PRICE_INTERVAL' as const, min, max });

/** The app's home page for Italy shows exactly these, in this order. */
const popular: Row[] = [
  [501, 'f6e9dc11', 417, 'Psicologo', [hourly(50, 80)]],
  [502, 'f6e91c2e', 412, 'Pulizie', [hourly(15, 23), interval(60, 140)]],
  [503, 'f6e9a103', 418, 'Personal trainer', [hourly(30, 50)]],
  [504, 'f6e9a104', 402, 'Caldaia', [fixed(80, 150), interval(900, 2400)]],
  [505, 'f6e9a105', 421, 'Lezioni di inglese', [hourly(18, 30)]],
  [506, 'f6e9a106', 420, 'Massaggio olistico', [fixed(45, 70)]],
  [507, 'f6e9a107', 401, 'Idraulico', [fixed(60, 120), hourly(30, 45), interval(80, 250)]],
  [508, 'f6e9a108', 405, 'Imbianchino', [interval(400, 1800)]],
  [509, 'f6e9a109', 413, 'Cura giardino', [hourly(20, 30)]],
  [510, 'f6e9a110', 414, 'Disinfestazione', [fixed(90, 180)]],
  [511, 'f6e9a111', 404, 'Manutenzione antenna', [fixed(70, 130)]],
  [512, 'f6e9a112', 403, 'Elettricista', [fixed(50, 110), hourly(28, 40)]],
  [513, 'f6e9a113', 415, 'Trasloco', [interval(350, 1500)]],
  [514, 'f6e9a114', 419, 'Nutrizionista', [fixed(60, 110)]],
  [515, 'f6e9a115', 406, 'Ristrutturazione casa', [interval(8000, 45000)]],
  [516, 'f6e9a116', 423, 'Catering', [interval(600, 3500)]],
  [517, 'f6e9a117', 426, 'Certificazione energetica', [fixed(120, 200)]],
  [518, 'f6e9a118', 425, 'Geometra', [interval(250, 1200)]],
];

/**
 * These get a null popularity, so their order is no ranking.
 */
const others: Row[] = [
  [519, 'f6e9a119', 401, 'Riparazione perdite d’acqua', [fixed(70, 150)]],
  [520, 'f6e9a120', 401, 'Installazione sanitari', [interval(150, 600)]],
  [521, 'f6e9a121', 402, 'Installazione condizionatore', [interval(250, 900)]],
  [522, 'f6e9a122', 416, 'Sgombero cantine', [interval(150, 700)]],
  [523, 'f6e9a123', 407, 'Mobili su misura', [interval(500, 4000)]],
  [524, 'f6e9a124', 408, 'Apertura porte', [fixed(90, 180)]],
  [525, 'f6e9a125', 409, 'Posa piastrelle', [interval(400, 2500)]],
  [526, 'f6e9a126', 410, 'Sostituzione infissi', [interval(1500, 9000)]],
  [527, 'f6e9a127', 411, 'Installazione tende da sole', [interval(400, 1600)]],
  [528, 'f6e9a128', 422, 'Ripetizioni di matematica', [hourly(15, 25)]],
  [529, 'f6e9a129', 424, 'Fotografo per matrimoni', [interval(900, 2800)]],
  [530, 'f6e9a130', 401, 'Pronto intervento idraulico', [fixed(90, 190)]],
];

/**
 * Keyed by tag id. An entry replaces whole fields, since the spread in `createTag` is shallow: a
 * `quoteCostInCents` here needs min, avg and max, and `features` aren't added to the default list.
 */
const special: Record<number, Partial<Tag>> = {
  507: { features: ['HIGHLIGHT_MERCHANT_LOCATION'], quoteCostInCents: { min: 200, avg: 250, max: 350 } },
  508: { features: ['SERP_PAGE', 'FILTER_BY_DISTANCE_ON_SERP'] },
  513: { requirePreciseLocation: true },
  515: {
    governmentIncentives: [{ uuid: seedUuid('incentive', 1), name: 'bonus-casa', percentage: 50 }],
    quoteCostInCents: { min: 600, avg: 800, max: 1200 },
  },
  521: { features: ['DIRECT_BILLING'] },
  530: { active: false },
};

/**
 * `special` has to be spread last to win over the defaults: tag 530 ends up inactive although
 * `active: true` stands above. For an id without an entry the spread of undefined adds nothing.
 * The slug turns each run of characters outside a to z into one hyphen, so "Riparazione perdite
 * d’acqua" becomes "riparazione-perdite-d-acqua".
 */
const createTag = ([id, uuidStart, serviceId, name, priceSuggestions]: Row, popularity: number | null): Tag => ({
  id,
  uuid: tagUuid(uuidStart),
  serviceId,
  name,
  slug: name.toLowerCase().replace(/[^a-z]+/g, '-'),
  active: true,
  features: [],
  requirePreciseLocation: false,
  governmentIncentives: [],
  popularity,
  quoteCostInCents: { min: 150, avg: 220, max: 300 },
  priceSuggestions,
  ...special[id],
});

/**
 * Popularity is the place in `popular` counted from 1: tag 501 gets 1 and tag 518 gets 18. Moving
 * a row there changes its rank.
 */
export const seedTags = (): Tag[] => [
  ...popular.map((row, index) => createTag(row, index + 1)),
  ...others.map((row) => createTag(row, null)),
];
