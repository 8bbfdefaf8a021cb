/*
 * Seeds twelve quote templates for merchant 104 from a table of titles, bodies and prices. The
 * position of a row decides more than its place in the list: it sets the seed of the uuid, the
 * dates, the attachment and the last quote made from it. Reordering the rows therefore moves these
 * details to other templates.
 */
import { seedUuid } from './seedUuid.ts';
import type { Timeline } from './timeline.ts';
import type { Price } from './types/primitives.ts';
import type { QuoteTemplate } from './types/requests.ts';

/**
 * The braces are plain text here, so the placeholder is stored in the body as it stands. The
 * greeting ends in a comma and a space, which is why the bodies below start in lower case.
 */
const greeting = 'Buongiorno {{ customer_name }}, ';

/**
 * Row 0 is created 100 days ago and updated 20 days ago, row 11 created 89 and updated 31 days
 * ago. The first two rows count as used and name quotes 1101 and 1103, and the third has the
 * attachment.
 */
const rows: [title: string, body: string, price: Price][] = [
  [
    'Riparazione perdita',
    'riparo la perdita in giornata. Il ricambio è compreso.',
    { type: 'PRICE_FIXED', minimum: 85 },
  ],
  ['Scarico otturato', 'libero lo scarico con la sonda e controllo il sifone.', { type: 'PRICE_FIXED', minimum: 95 }],
  [
    'Caldaia nuova',
    'le propongo una caldaia a condensazione.',
    { type: 'PRICE_INTERVAL', minimum: 1200, maximum: 1700 },
  ],
  ['Manutenzione caldaia', 'eseguo il controllo annuale con bollino.', { type: 'PRICE_FIXED', minimum: 110 }],
  ['Lavoro a ore', 'lavoro a ore; il materiale è a parte.', { type: 'PRICE_HOURLY', minimum: 35, hours: 2 }],
  ['Bagno completo', 'rifaccio il bagno in due settimane.', { type: 'PRICE_INTERVAL', minimum: 6500, maximum: 9800 }],
  [
    'Sopralluogo',
    'prima del prezzo vorrei vedere il lavoro: il sopralluogo è gratuito.',
    { type: 'PRICE_NOT_APPLIABLE' },
  ],
  ['Rubinetto', 'sostituisco il rubinetto in meno di un’ora.', { type: 'PRICE_FIXED', minimum: 60 }],
  ['Cassetta WC', 'cambio il meccanismo della cassetta.', { type: 'PRICE_FIXED', minimum: 75 }],
  [
    'Scaldabagno',
    'installo lo scaldabagno e ritiro il vecchio.',
    { type: 'PRICE_INTERVAL', minimum: 320, maximum: 480 },
  ],
  ['Lavatrice', 'collego la lavatrice e verifico lo scarico.', { type: 'PRICE_FIXED', minimum: 50 }],
  ['Urgenza', 'sono disponibile entro due ore, anche di sera.', { type: 'PRICE_HOURLY', minimum: 55, hours: 1 }],
];

/** What marco writes again and again: more than one page of it. */
export const seedQuoteTemplates = ({ ago }: Timeline): QuoteTemplate[] =>
  rows.map(([title, body, price], index) => ({
    uuid: seedUuid('template', index + 1),
    merchantId: 104,
    title,
    body: greeting + body,
    price,
    attachments: index === 2 ? ['message/preventivo.pdf'] : [],
    createdAt: ago({ days: 100 - index }),
    updatedAt: ago({ days: 20 + index }),
    deletedAt: null,
    lastUsedAt: index < 2 ? ago({ days: 3 + index }) : null,
    lastCreatedQuoteId: [1101, 1103][index] ?? null,
  }));
