/*
 * Fills a brief job description up to a complete request, with an address, questions, dates and
 * defaults. The address follows from the id, the questions from the tag, and the due date from the
 * timing. The fields of the job are spread last and win over what was derived.
 */
import { seedAddresses } from '../places.ts';
import { seedUuid } from '../seedUuid.ts';
import type { Timeline } from '../timeline.ts';
import type { JobRequest, Question, Timing } from '../types/requests.ts';

const timingLabels: Record<Timing, string> = {
  date: 'In una data precisa',
  month: 'In un mese preciso',
  'next-days': 'Nei prossimi giorni',
  'next-month': 'Il mese prossimo',
  'next-weeks': 'Nelle prossime settimane',
  'no-date': 'Non ho fretta',
  'not-shown': 'Non indicato',
  other: 'Da concordare',
  urgent: 'Il prima possibile',
  'within-2-days': 'Entro due giorni',
  'within-7-days': 'Entro una settimana',
  'within-15-days': 'Entro due settimane',
  'within-30-days': 'Entro un mese',
};

/** Days from the request until the job is due; the other timings have no date. */
const daysUntil: Partial<Record<Timing, number>> = {
  date: 9,
  month: 40,
  'within-2-days': 2,
  'within-7-days': 7,
  'within-15-days': 15,
  'within-30-days': 30,
};

/**
 * Keyed by tag id. A tag that isn't listed, such as 503, gets the general question from
 * createQuestions.
 */
const answersByTag: Record<number, [label: string, value: string][]> = {
  501: [
    ['Per chi cerchi uno psicologo?', 'Per me'],
    ['Come preferisci gli incontri?', 'In videochiamata'],
  ],
  502: [
    ['Che cosa vuoi far pulire?', 'Appartamento'],
    ['Con quale frequenza?', 'Ogni settimana'],
    ['Quanto è grande lo spazio?', 'Da 50 a 100 m²'],
  ],
  504: [['Descrivi che cosa ti serve', 'La caldaia si spegne da sola e l’acqua resta tiepida. Ha circa 12 anni.']],
  507: [
    ['Di quale intervento hai bisogno?', 'Riparazione di una perdita'],
    ['In quali ambienti si deve intervenire?', 'Bagno'],
    ['Descrivi il lavoro al professionista', 'Il sifone del lavandino perde e si è rovinato il mobile sotto.'],
  ],
  508: [
    ['Quante stanze vuoi imbiancare?', '3'],
    ['Che cosa si deve dipingere?', 'Pareti e soffitti'],
  ],
  511: [['Descrivi che cosa ti serve', 'Dopo il temporale non si vedono più alcuni canali.']],
  512: [['Descrivi che cosa ti serve', 'Salta la corrente quando accendo forno e lavatrice insieme.']],
  513: [
    ['Quante stanze devi traslocare?', '3 locali'],
    ['A quale piano si trova la casa?', '3° piano o oltre'],
    ['Dove devono arrivare i mobili?', 'Monza, primo piano con ascensore'],
  ],
  515: [['Descrivi che cosa ti serve', 'Vorrei rifare completamente il bagno: 6 m², con doccia al posto della vasca.']],
  525: [['Descrivi che cosa ti serve', 'Posa di piastrelle in cucina, circa 15 m², già acquistate.']],
};

/**
 * A question and its answer share a number and differ in the kind of seed. Request 607 with tag
 * 507 uses 607000 to 607002, so up to a thousand questions fit before the numbers reach those of
 * request 608.
 */
function createQuestions(requestId: number, tagId: number): Question[] {
  const answers = answersByTag[tagId] ?? [
    ['Descrivi che cosa ti serve', 'Cerco un professionista disponibile in zona.'],
  ];
  return answers.map(([label, value], index) => ({
    uuid: seedUuid('question', requestId * 1000 + index),
    label,
    answers: [{ uuid: seedUuid('answer', requestId * 1000 + index), value }],
  }));
}

/**
 * Worked out once, when the module loads. Localities and areas are dropped, because the requests
 * below are declared to have a street address.
 */
const addresses = seedAddresses().filter(({ addressType }) => addressType === 'street_address');

type Job = Pick<JobRequest, 'id' | 'customerId' | 'tagId'> &
  Partial<JobRequest> & {
    /** Since when the request exists; it is open for ten days. */
    daysOld: number;
    /**
     * Kept apart from the other fields because it ends up inside schedule, not on the request
     * itself.
     */
    timing?: Timing;
  };

/** A request in which only the unusual has to be told: it was approved an hour after it came. */
export function createRequest(timeline: Timeline, { daysOld, timing = 'within-7-days', ...job }: Job): JobRequest {
  const { ago } = timeline;
  // The same id gets the same street as long as the list stays the same: with 33 streets, request
  // 607 takes index 13 and request 641 index 14.
  const address = addresses[job.id % addresses.length];
  // With an empty list, the remainder is NaN and the lookup gives undefined, which ends here.
  if (address === undefined) throw new Error('There are no addresses');
  const { townId, latitude, longitude, fullAddress } = address;
  const status = job.status ?? 'APPROVED';
  // A closed or deleted request has been approved before, so it keeps its approval date. NEW,
  // VALIDATED, ON_HOLD and REJECTED leave it null.
  const isSeenByMerchants = status === 'APPROVED' || status === 'CLOSED' || status === 'DELETED';
  const statusChangedAt = ago({ days: daysOld, hours: -1 });
  // Stays undefined for timings such as urgent, and the schedule then has a null date.
  const days = daysUntil[timing];
  // Ages below the limit give negative days, which stand for the future: a request 4 days old
  // expires at -6, in six days, and one of 25 days expired 15 days ago. The due date works the
  // same way: timing date on a request 30 days old was due 21 days ago. Leave a field out of the
  // job to get its default, since a key set to undefined would overwrite it.
  return {
    uuid: seedUuid('request', job.id),
    status,
    statusChangedAt,
    rejectionReason: null,
    createdAt: ago({ days: daysOld }),
    approvedAt: isSeenByMerchants ? statusChangedAt : null,
    expiresAt: ago({ days: daysOld - 10 }),
    hired: false,
    hiredFlow: null,
    location: { townId, latitude, longitude, address: fullAddress.split(',')[0] ?? null },
    addressType: 'street_address',
    questions: createQuestions(job.id, job.tagId),
    schedule: {
      timing,
      label: timingLabels[timing],
      description: timingLabels[timing],
      date: days === undefined ? null : ago({ days: daysOld - days }),
    },
    attachments: { description: null, files: [] },
    phoneNumber: null,
    phoneNumberShared: false,
    phoneSharingChannel: null,
    verificationOptional: false,
    selectedMerchants: [],
    ticket: null,
    ...job,
  };
}
