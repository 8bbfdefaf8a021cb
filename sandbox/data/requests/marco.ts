/*
 * Seeds the inbox of merchant 104: requests from other customers, his views of those he hasn't
 * answered, and his quotes with their messages. Requests 641 to 648 have a view and no quote,
 * while 649 to 660 have a quote and no view. The three lists are joined by request id and have to
 * change together. The table of notices feeds a single long conversation that shows them one after
 * another.
 */
import { seedUuid } from '../seedUuid.ts';
import type { Timeline } from '../timeline.ts';
import type { JobRequest, MessageType, RequestView } from '../types/requests.ts';
import { type Conversation, createConversation } from './createConversation.ts';
import { createRequest } from './createRequest.ts';

/**
 * Spread into the quotes, where merchantId stays on the quote and merchantUserId marks him as
 * sender or recipient of the messages.
 */
const marco = { merchantId: 104, merchantUserId: 4 };

/** Jobs that marco found in his inbox beside those of carla, with every kind of date. */
export function requestsForMarco(timeline: Timeline): JobRequest[] {
  // Gives a customer the same phone number on different requests, as with customer 21 on 641 and
  // 659. The sum has to keep two digits, which holds for customers 21 to 38. Customer 33 gets a
  // number ending in 42, and the PRO041 notice repeats that number as fixed text, so a change to
  // this formula has to be made there too. Request 645 overrides the number with null.
  const create = (request: Parameters<typeof createRequest>[1]) =>
    createRequest(timeline, { phoneNumber: `34955512${request.customerId + 9}`, ...request });
  // The number and the channel belong together, so requests take both or neither. The const
  // assertion keeps the channel as a literal, which a plain string type would lose.
  const shared = { phoneNumberShared: true, phoneSharingChannel: 'PHONE_AND_WHATSAPP' } as const;
  // Requests 641 to 653 go through the thirteen timings once each; the later ones use the default.
  // The views below mark 644, 645 and 647 as seen 20 hours ago, so these three have to be older
  // than that: 644 is 1.4 days old, or 33.6 hours. Request 641, at 0.3 days, couldn't be marked as
  // seen in this way. Request 643 selects merchant 104 by uuid, and its view has the matching
  // contact type DIRECT.
  return [
    create({ id: 641, customerId: 21, tagId: 507, daysOld: 0.3, timing: 'date', ...shared }),
    create({ id: 642, customerId: 22, tagId: 504, daysOld: 0.6, timing: 'month' }),
    create({
      id: 643,
      customerId: 23,
      tagId: 507,
      daysOld: 0.9,
      timing: 'urgent',
      selectedMerchants: [seedUuid('merchant', 104)],
      ...shared,
    }),
    create({ id: 644, customerId: 24, tagId: 525, daysOld: 1.4, timing: 'next-days' }),
    create({ id: 645, customerId: 25, tagId: 515, daysOld: 2.2, timing: 'next-month', phoneNumber: null }),
    create({ id: 646, customerId: 26, tagId: 512, daysOld: 1.6, timing: 'within-2-days' }),
    create({ id: 647, customerId: 27, tagId: 511, daysOld: 3.1, timing: 'other' }),
    create({ id: 648, customerId: 28, tagId: 507, daysOld: 3.5, timing: 'next-weeks', status: 'DELETED' }),

    create({ id: 649, customerId: 29, tagId: 507, daysOld: 2, timing: 'no-date' }),
    create({ id: 650, customerId: 30, tagId: 504, daysOld: 3, timing: 'within-7-days', ...shared }),
    create({ id: 651, customerId: 31, tagId: 507, daysOld: 4, timing: 'within-15-days' }),
    create({ id: 652, customerId: 32, tagId: 515, daysOld: 5, timing: 'not-shown' }),

    create({ id: 653, customerId: 33, tagId: 507, daysOld: 12, timing: 'within-30-days', hired: true, ...shared }),
    create({ id: 654, customerId: 34, tagId: 504, daysOld: 6, ...shared }),
    create({ id: 655, customerId: 35, tagId: 507, daysOld: 14 }),
    create({ id: 656, customerId: 36, tagId: 512, daysOld: 9, status: 'DELETED' }),
    create({ id: 657, customerId: 37, tagId: 504, daysOld: 20, hired: true, ...shared }),
    create({ id: 658, customerId: 38, tagId: 507, daysOld: 35 }),
    create({ id: 659, customerId: 21, tagId: 525, daysOld: 42, hired: true }),
    create({ id: 660, customerId: 22, tagId: 507, daysOld: 50 }),
  ];
}

/** Which of the open requests marco has looked at; those that he answered are known from their quotes. */
export const viewsOfMarco = ({ ago }: Timeline): RequestView[] =>
  [
    { requestId: 641, contactType: 'GENERIC' as const, seen: false },
    { requestId: 642, contactType: 'INDIRECT' as const, seen: false },
    { requestId: 643, contactType: 'DIRECT' as const, seen: false },
    { requestId: 644, contactType: 'GENERIC' as const, seen: true },
    { requestId: 645, contactType: 'GENERIC' as const, seen: true },
    { requestId: 646, contactType: 'GENERIC' as const, seen: false },
    { requestId: 647, contactType: 'INDIRECT' as const, seen: true },
    { requestId: 648, contactType: 'GENERIC' as const, seen: false },
  ].map(({ seen, ...view }) => ({
    ...view,
    merchantId: marco.merchantId,
    seenAt: seen ? ago({ hours: 20 }) : null,
    declinedAt: null,
  }));

/** Everything that the platform itself writes into a conversation. */
const notices: [type: MessageType, by: 'customer' | 'merchant', body: string][] = [
  ['USR078', 'customer', 'Valentina Leone ha risposto via e-mail'],
  ['PRO093', 'customer', 'Valentina Leone ha rifiutato il preventivo'],
  ['USR081', 'customer', 'Ci ho ripensato: il preventivo mi interessa. Possiamo sentirci?'],
  ['PRO112', 'merchant', 'Grazie per l’interesse! Ti rispondo al più presto.'],
  ['PRO022', 'customer', 'Valentina Leone ha condiviso il suo numero di telefono'],
  ['PRO092', 'customer', 'Valentina Leone aspetta una telefonata'],
  ['PRO103', 'merchant', 'Hai visualizzato il numero di telefono di Valentina Leone'],
  ['direct_contact_trial_push', 'merchant', 'Con il contatto diretto i clienti possono chiamarti subito'],
  ['PRO041', 'customer', 'Valentina Leone ha scelto Rinaldi Idraulica per il lavoro. Il suo numero è 3495551242'],
  ['PRO231', 'merchant', 'Chiedi una recensione a Valentina Leone'],
  ['PRO042', 'customer', 'La richiesta è stata chiusa'],
  ['PRO043', 'customer', 'La richiesta è scaduta'],
  ['PRO059', 'customer', 'La richiesta è stata chiusa dal servizio clienti'],
  ['PRO047', 'merchant', 'I crediti di questo preventivo ti sono stati restituiti'],
  ['PRO048', 'merchant', 'Abbiamo accreditato il rimborso sul tuo saldo'],
];

/**
 * Returns quotes 1101 to 1112, one for each of the requests 649 to 660 and in the same order. The
 * first four are recent, and the rest show later stages: hired, refunded, deleted by the customer
 * and archived. The quotes are younger than their requests, for example 1.5 days against 2 for the
 * first, so changing the age of a request means checking its quote too.
 */
export function conversationsOfMarco(timeline: Timeline): Conversation[] {
  // Looking forward is needed for one date, the credit guarantee of quote 1105, which still has 3
  // days to run.
  const { ago, ahead } = timeline;
  // The merchant is left out of the type because he is the same throughout; the customer has to be
  // given and should be the one on the request, as nothing here compares them.
  const talk = (quote: Omit<Parameters<typeof createConversation>[1], 'merchantId' | 'merchantUserId'>) =>
    createConversation(timeline, { ...marco, ...quote });
  // Covers the quotes with a single amount; intervals, hourly prices and quotes without a price
  // are written out where they occur.
  const fixed = (minimum: number) => ({ type: 'PRICE_FIXED' as const, minimum });
  // Quotes 1101 and 1103 are named by the first two quote templates, so their ids have to stay in
  // step with those. In quote 1105, the notices start 10 hours after the quote and follow every 12
  // hours, so the fifteenth comes after 178 of the 264 hours the quote has existed. Quote 1107 is
  // 13 days old and its refund notice comes after 120 hours, which matches refundedAt at 8 days
  // ago. Quotes 1107 and 1108 replace the billing reason, but their ENGAGED status still gives
  // them the paid cost of 250 cents.
  return [
    talk({
      id: 1101,
      requestId: 649,
      customerId: 29,
      daysOld: 1.5,
      price: fixed(90),
      opening: 'Buongiorno Francesca, riparo la perdita in giornata e controllo anche lo scarico.',
    }),
    talk({
      id: 1102,
      requestId: 650,
      customerId: 30,
      daysOld: 2.4,
      status: 'VIEWED',
      price: { type: 'PRICE_INTERVAL', minimum: 1200, maximum: 1600 },
      opening: 'Buongiorno Paolo, le propongo una caldaia a condensazione da 24 kW, installazione compresa.',
    }),
    talk({
      id: 1103,
      requestId: 651,
      customerId: 31,
      daysOld: 3.2,
      price: { type: 'PRICE_HOURLY', minimum: 35, hours: 2 },
      opening: 'Salve Silvia, prevedo due ore di lavoro. Il materiale è a parte.',
    }),
    talk({
      id: 1104,
      requestId: 652,
      customerId: 32,
      daysOld: 4,
      price: { type: 'PRICE_NOT_APPLIABLE' },
      opening: 'Buongiorno Giorgio, prima del prezzo vorrei vedere il bagno: il sopralluogo è gratuito.',
    }),
    talk({
      id: 1105,
      requestId: 653,
      customerId: 33,
      daysOld: 11,
      status: 'HIRED',
      won: 'ME',
      hiredAt: ago({ days: 7 }),
      price: fixed(110),
      refundStatus: 'ELIGIBLE',
      creditsGuaranteeExpirationDate: ahead({ days: 3 }),
      reviewRequestStatus: 'ENABLED',
      opening: 'Buongiorno Valentina, ecco il preventivo con l’elenco dei materiali.',
      lines: [
        { by: 'merchant', hours: 1, body: 'Le allego il dettaglio.', attachments: ['message/preventivo.pdf'] },
        { by: 'customer', hours: 5, body: 'Grazie! Questo è il lavandino.', attachments: ['message/lavandino.png'] },
        ...notices.map(([type, by, body], index) => ({ type, by, body, hours: 10 + index * 12 })),
      ],
    }),
    talk({
      id: 1106,
      requestId: 654,
      customerId: 34,
      daysOld: 5,
      status: 'ENGAGED',
      price: fixed(130),
      refundStatus: 'WAITING_APPROVAL',
      refundRequestedAt: ago({ days: 1 }),
      opening: 'Buongiorno Roberto, la caldaia ha probabilmente il vaso di espansione scarico.',
      lines: [
        { by: 'customer', hours: 4, body: 'Quanto dura l’intervento?' },
        { by: 'merchant', hours: 5, body: 'Un’ora circa.' },
        { by: 'customer', hours: 100, body: 'Può venire già domani mattina?', unread: true },
      ],
    }),
    talk({
      id: 1107,
      requestId: 655,
      customerId: 35,
      daysOld: 13,
      status: 'ENGAGED',
      price: fixed(75),
      billingReason: 'CREDITS_INSURANCE_USED',
      refundStatus: 'REFUNDED',
      refundRequestedAt: ago({ days: 9 }),
      refundedAt: ago({ days: 8 }),
      reviewRequestStatus: 'WAITING_FOR_ENABLEMENT',
      opening: 'Buongiorno Anna, posso passare in settimana.',
      lines: [
        { by: 'customer', hours: 20, body: 'Mi scusi, ho già risolto con il mio vicino.' },
        { by: 'merchant', hours: 22, body: 'Nessun problema, buona giornata!' },
        { by: 'merchant', hours: 120, type: 'PRO047', body: 'I crediti di questo preventivo ti sono stati restituiti' },
      ],
    }),
    talk({
      id: 1108,
      requestId: 656,
      customerId: 36,
      daysOld: 8,
      status: 'ENGAGED',
      price: fixed(60),
      billingReason: 'REQUEST_DELETED',
      opening: 'Buongiorno Matteo, cambio l’interruttore generale e verifico la linea del forno.',
      lines: [
        { by: 'customer', hours: 9, body: 'Va bene, la ricontatto presto.' },
        { by: 'merchant', hours: 10, body: 'Resto a disposizione.' },
        { by: 'customer', hours: 40, type: 'PRO042', body: 'La richiesta è stata chiusa' },
      ],
    }),
    talk({
      id: 1109,
      requestId: 657,
      customerId: 37,
      daysOld: 19,
      status: 'HIRED',
      won: 'ME',
      hiredAt: ago({ days: 15 }),
      price: fixed(1450),
      reviewRequestStatus: 'SENT',
      opening: 'Buongiorno Ilaria, sostituzione completa con smaltimento della vecchia caldaia.',
      lines: [
        { by: 'customer', hours: 30, body: 'Perfetto, procediamo.' },
        { by: 'merchant', hours: 31, body: 'Le confermo martedì alle 8.' },
        { by: 'customer', hours: 96, type: 'PRO041', body: 'Ilaria Testa ha scelto Rinaldi Idraulica per il lavoro' },
      ],
    }),
    ...[
      {
        id: 1110,
        requestId: 658,
        customerId: 38,
        daysOld: 34,
        opening: 'Buongiorno Federico, sono disponibile da lunedì.',
      },
      {
        id: 1111,
        requestId: 659,
        customerId: 21,
        daysOld: 41,
        opening: 'Buongiorno Giulia, poso le piastrelle in due giorni.',
      },
      { id: 1112, requestId: 660, customerId: 22, daysOld: 49, opening: 'Buongiorno Andrea, porto io il ricambio.' },
    ].map((quote) =>
      talk({
        ...quote,
        status: 'ENGAGED',
        price: fixed(95),
        archivedAt: ago({ days: 10 }),
        interestStatus: 'NOT_INTERESTED',
        lines: [
          { by: 'customer', hours: 12, body: 'La ringrazio, ci penso.' },
          { by: 'merchant', hours: 14, body: 'Certo, mi faccia sapere.' },
        ],
      }),
    ),
  ];
}
