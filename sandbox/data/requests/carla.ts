/*
 * Seeds the requests of customer 1, the quotes they received with their messages, and what
 * merchant 104 did with the two requests sent to him directly. Requests, views and conversations
 * are separate lists that are joined by request id, so an id changed in one has to be changed in
 * the others. Dates are all counted back from the timeline passed in. The entries state what is
 * unusual about them, and createRequest and createConversation fill in the rest.
 */
import { seedUuid } from '../seedUuid.ts';
import type { Timeline } from '../timeline.ts';
import { type JobRequest, type RequestView, rejectionReasons } from '../types/requests.ts';
import { type Conversation, createConversation } from './createConversation.ts';
import { createRequest } from './createRequest.ts';

const customerId = 1;
/**
 * Requests name their selected merchants by uuid, whereas views and quotes use the number 104. The
 * seed has to stay 104 for both to mean the same merchant.
 */
const marco = seedUuid('merchant', 104);

/**
 * Paired by position with the rejection reasons, and the last one with the null that follows them.
 * If there are more reasons than tags, the surplus requests fall back to tag 507.
 */
const rejectedTags = [507, 502, 508, 515, 513, 512, 509, 504, 518];

/** 14 requests that go on and 12 that came to nothing, one in every state. */
export function requestsOfCarla(timeline: Timeline): JobRequest[] {
  const { ago } = timeline;
  // The customer can't be set by an entry, since the type leaves it out. The phone number is a
  // default that comes before the spread, so an entry can replace it: request 601 has a number of
  // its own, and 604 has null.
  const create = (request: Omit<Parameters<typeof createRequest>[1], 'customerId'>) =>
    createRequest(timeline, { customerId, phoneNumber: '3471234567', ...request });
  // Sets the flag and the flow together for a request whose job was given to somebody. The days
  // tell how long ago the flow was triggered, so they have to be fewer than the age of the
  // request: 22 for request 610, which is 30 days old. Request 614 writes out its flow by hand
  // because it has one without being hired.
  const hired = (days: number) => ({ hired: true, hiredFlow: { snoozed: false, triggerAt: ago({ days }) } });
  // An expired request has no status of its own: 612, 615 and 616 stay APPROVED and are past their
  // date because they are older than ten days. Requests 608 and 609 select merchant 104, and the
  // views below belong to them. Request 609 is 5 days old, seen after 4 hours and declined after a
  // day, so its age and those dates have to change together. The rejected ones take ids from 618
  // upwards and grow older in steps of 12 days, starting at 60.
  return [
    create({ id: 601, tagId: 502, daysOld: 0.1, status: 'NEW', phoneNumber: '3339876543' }),
    create({ id: 602, tagId: 509, daysOld: 0.2, status: 'VALIDATED', timing: 'no-date' }),
    create({ id: 603, tagId: 503, daysOld: 1, status: 'ON_HOLD', timing: 'month' }),
    create({ id: 604, tagId: 505, daysOld: 1.5, timing: 'within-30-days', phoneNumber: null }),
    create({ id: 605, tagId: 512, daysOld: 2, phoneNumberShared: true, phoneSharingChannel: 'ONLY_PHONE' }),
    create({
      id: 606,
      tagId: 515,
      daysOld: 3,
      timing: 'within-30-days',
      attachments: {
        description: 'Il bagno com’è adesso',
        files: ['request_attachment/bagno-1.png', 'request_attachment/bagno-2.png'],
      },
    }),
    create({ id: 607, tagId: 507, daysOld: 4, phoneNumberShared: true, phoneSharingChannel: 'PHONE_AND_WHATSAPP' }),
    create({ id: 608, tagId: 504, daysOld: 1.2, timing: 'within-2-days', selectedMerchants: [marco] }),
    create({ id: 609, tagId: 511, daysOld: 5, timing: 'urgent', selectedMerchants: [marco] }),
    create({ id: 610, tagId: 507, daysOld: 30, timing: 'date', ...hired(22) }),
    create({ id: 611, tagId: 501, daysOld: 18, timing: 'no-date', ...hired(4) }),
    create({ id: 612, tagId: 522, daysOld: 25, timing: 'within-15-days' }),
    create({ id: 613, tagId: 513, daysOld: 9, timing: 'date', status: 'CLOSED' }),
    create({ id: 614, tagId: 502, daysOld: 6, hiredFlow: { snoozed: false, triggerAt: ago({ days: 1 }) } }),

    create({ id: 615, tagId: 516, daysOld: 40 }),
    create({ id: 616, tagId: 528, daysOld: 55 }),
    create({ id: 617, tagId: 510, daysOld: 33, status: 'DELETED' }),
    ...[...rejectionReasons, null].map((rejectionReason, index) =>
      create({
        id: 618 + index,
        tagId: rejectedTags[index] ?? 507,
        daysOld: 60 + index * 12,
        status: 'REJECTED',
        rejectionReason,
      }),
    ),
  ];
}

/** What became of the requests that carla sent to marco alone. */
export const viewsOfCarlasRequests = ({ ago }: Timeline): RequestView[] => [
  { requestId: 608, merchantId: 104, contactType: 'DIRECT', seenAt: null, declinedAt: null },
  {
    requestId: 609,
    merchantId: 104,
    contactType: 'DIRECT',
    seenAt: ago({ days: 4, hours: 20 }),
    declinedAt: ago({ days: 4 }),
  },
];

/**
 * Quotes 1001 to 1016, spread over seven requests so that both a single quote and a choice between
 * several occur: request 605 has one, 606 has four and 607 has five. Requests left out here, such
 * as 604 and 613, have no quotes. The ids aren't in order, as 1015 stands among the quotes for
 * request 607.
 */
export function conversationsOfCarla(timeline: Timeline): Conversation[] {
  const { ago } = timeline;
  // Fixes the customer for these conversations, who becomes the sender or recipient of the
  // messages. The merchant still has to be given twice, as merchantId for the quote and as
  // merchantUserId for the messages: 104 goes with 4, and 141 with 41.
  const talk = (quote: Omit<Parameters<typeof createConversation>[1], 'customerId'>) =>
    createConversation(timeline, { customerId, ...quote });
  // A quote has to be younger than its request: request 606 is 3 days old, and its quotes are 2.5
  // to 1.2 days old. A hired quote states won and hiredAt itself, because the status doesn't set
  // them. The PRO041 line has to agree with hiredAt: quote 1010 is 29 days old and the line comes
  // 48 hours later, which is the 27 days of hiredAt. For request 610, the other quote is marked
  // OTHER. The four short entries for request 607 have their minimum lifted out to become a fixed
  // price; without a status they count as NEW.
  return [
    talk({
      id: 1001,
      requestId: 605,
      merchantId: 108,
      merchantUserId: 8,
      daysOld: 1.5,
      price: { type: 'PRICE_HOURLY', minimum: 32, hours: 2 },
      opening: 'Buongiorno Carla, probabilmente il contatore è sottodimensionato. Posso passare giovedì mattina.',
    }),
    talk({
      id: 1002,
      requestId: 606,
      merchantId: 104,
      merchantUserId: 4,
      daysOld: 2.5,
      status: 'VIEWED',
      price: { type: 'PRICE_INTERVAL', minimum: 7200, maximum: 8900 },
      opening: 'Buongiorno, per 6 m² con doccia calcolo due settimane di lavoro. Il sopralluogo è gratuito.',
    }),
    talk({
      id: 1003,
      requestId: 606,
      merchantId: 143,
      merchantUserId: 43,
      daysOld: 2,
      price: { type: 'PRICE_NOT_APPLIABLE' },
      opening: 'Gentile Carla, per un prezzo serio dobbiamo vedere il bagno: quando possiamo passare?',
    }),
    talk({
      id: 1004,
      requestId: 606,
      merchantId: 111,
      merchantUserId: 11,
      daysOld: 1.8,
      status: 'ENGAGED',
      price: { type: 'PRICE_FIXED', minimum: 950 },
      opening:
        'Ciao Carla! Io mi occupo della tinteggiatura finale: il prezzo è per pareti e soffitto con vernice antimuffa.',
      lines: [
        { by: 'customer', hours: 6, body: 'Buongiorno Beatrice, il materiale è compreso?' },
        { by: 'merchant', hours: 8, body: 'Sì, pittura e protezioni comprese.', unread: true },
      ],
    }),
    talk({
      id: 1005,
      requestId: 606,
      merchantId: 108,
      merchantUserId: 8,
      daysOld: 1.2,
      price: { type: 'PRICE_FIXED', minimum: 680 },
      opening: 'Salve, preventivo per il solo impianto elettrico del bagno, certificazione compresa.',
    }),
    talk({
      id: 1006,
      requestId: 607,
      merchantId: 104,
      merchantUserId: 4,
      daysOld: 3.8,
      status: 'ENGAGED',
      price: { type: 'PRICE_FIXED', minimum: 85 },
      opening: 'Buongiorno Carla, sostituisco il sifone e controllo lo scarico. Posso venire domani alle 9.',
      lines: [
        { by: 'customer', hours: 3, body: 'Perfetto! Devo comprare io il sifone?' },
        { by: 'merchant', hours: 4, body: 'No, lo porto io: è già compreso nel prezzo.' },
        {
          by: 'customer',
          hours: 30,
          body: 'Ottimo. Le mando una foto.',
          attachments: ['message/sifone.png'],
          unread: true,
        },
      ],
    }),
    ...[
      {
        id: 1007,
        merchantId: 141,
        merchantUserId: 41,
        minimum: 95,
        opening: 'Possiamo intervenire già oggi pomeriggio.',
      },
      {
        id: 1008,
        merchantId: 143,
        merchantUserId: 43,
        minimum: 120,
        opening: 'Prezzo con uscita e ricambio compresi.',
      },
      { id: 1009, merchantId: 144, merchantUserId: 44, minimum: 70, opening: 'Buongiorno, sono libero da lunedì.' },
      {
        id: 1015,
        merchantId: 145,
        merchantUserId: 45,
        minimum: 99,
        opening: 'Siamo in zona tutti i giorni, anche di sabato.',
      },
    ].map(({ minimum, ...quote }) =>
      talk({ requestId: 607, daysOld: 3, price: { type: 'PRICE_FIXED', minimum }, ...quote }),
    ),
    talk({
      id: 1010,
      requestId: 610,
      merchantId: 104,
      merchantUserId: 4,
      daysOld: 29,
      status: 'HIRED',
      won: 'ME',
      hiredAt: ago({ days: 27 }),
      price: { type: 'PRICE_HOURLY', minimum: 35, hours: 1 },
      opening: 'Buongiorno, cambio il rubinetto della cucina in un’ora al massimo.',
      lines: [
        { by: 'customer', hours: 5, body: 'Mi va bene, la aspetto venerdì.' },
        { by: 'merchant', hours: 6, body: 'A venerdì!' },
        { by: 'customer', hours: 48, type: 'PRO041', body: 'Carla Bianchi ha scelto Rinaldi Idraulica per il lavoro' },
      ],
    }),
    talk({
      id: 1011,
      requestId: 610,
      merchantId: 141,
      merchantUserId: 41,
      daysOld: 28.5,
      status: 'VIEWED',
      won: 'OTHER',
      price: { type: 'PRICE_FIXED', minimum: 60 },
      opening: 'Salve Carla, siamo disponibili la prossima settimana.',
    }),
    talk({
      id: 1012,
      requestId: 611,
      merchantId: 110,
      merchantUserId: 10,
      daysOld: 17,
      status: 'HIRED',
      won: 'ME',
      hiredAt: ago({ days: 14 }),
      reviewFlow: { snoozed: false, triggerAt: ago({ days: 2 }) },
      price: { type: 'PRICE_HOURLY', minimum: 60, hours: 1 },
      opening: 'Cara Carla, il primo colloquio conoscitivo è gratuito e dura mezz’ora.',
      lines: [
        { by: 'customer', hours: 10, body: 'Grazie, preferirei il martedì sera.' },
        { by: 'merchant', hours: 12, body: 'Martedì alle 19 in videochiamata: le mando il collegamento.' },
        { by: 'customer', hours: 72, type: 'PRO041', body: 'Carla Bianchi ha scelto Studio Costa per il lavoro' },
      ],
    }),
    talk({
      id: 1013,
      requestId: 612,
      merchantId: 106,
      merchantUserId: 6,
      daysOld: 24,
      status: 'VIEWED',
      price: { type: 'PRICE_INTERVAL', minimum: 180, maximum: 260 },
      opening: 'Buongiorno, sgombero e trasporto in discarica in mezza giornata.',
    }),
    talk({
      id: 1014,
      requestId: 614,
      merchantId: 107,
      merchantUserId: 7,
      daysOld: 5.5,
      type: 'AUTOMATIC_DIRECT',
      price: { type: 'PRICE_HOURLY', minimum: 16, hours: 3 },
      opening: 'Ciao! Sono disponibile per la tua richiesta. Questo è il mio prezzo abituale.',
    }),
    talk({
      id: 1016,
      requestId: 614,
      merchantId: 142,
      merchantUserId: 42,
      daysOld: 5,
      type: 'AUTOMATIC_DIRECT',
      status: 'ENGAGED',
      price: { type: 'PRICE_FIXED', minimum: 55 },
      opening: 'Ciao! Sono disponibile per la tua richiesta. Questo è il mio prezzo abituale.',
      lines: [
        { by: 'merchant', hours: 3, body: 'Buongiorno Carla, il prezzo comprende anche i vetri. Quando le è comodo?' },
      ],
    }),
  ];
}
