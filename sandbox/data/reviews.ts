/*
 * Keeps only rating, comment and reply by hand and derives the rest of a review from its place in
 * the merchant's list. `seedReviews` flattens the lists, appends one review that is tied to a
 * quote, and numbers the result last. Adding or moving a row therefore changes the dates, authors
 * and ids of the rows after it.
 */
import { seedUuid } from './seedUuid.ts';
import type { Timeline } from './timeline.ts';
import type { Review } from './types/merchants.ts';

/**
 * A null comment is a rating without words. The reply is left out, not null, when the merchant
 * hasn't answered; `seedReviews` turns that into null.
 */
type Row = [rating: Review['rating'], comment: string | null, reply?: string];

/** What customers wrote, the latest first. */
const rowsOfMerchants: { merchantId: number; tagId: number; rows: Row[] }[] = [
  {
    merchantId: 104,
    tagId: 507,
    rows: [
      [5, 'Puntuale, gentile e molto preciso. Ha risolto la perdita in mezz’ora e ha lasciato il bagno pulitissimo.'],
      [5, 'Preventivo chiaro e rispettato al centesimo.', 'Grazie mille, è stato un piacere lavorare da voi!'],
      [4, 'Ottimo lavoro, è arrivato solo con un po’ di ritardo.'],
      [5, null],
      [5, 'Lo avevo già chiamato due anni fa e l’ho richiamato senza pensarci.'],
      [3, 'Lavoro discreto, ma il prezzo finale era più alto di quanto immaginassi.'],
      [5, 'Mi ha spiegato ogni passaggio e consigliato una soluzione più economica. Consigliatissimo!'],
      [4, null],
      [5, 'Caldaia sostituita in una sola mattina.'],
      [
        2,
        'Ho dovuto chiamarlo una seconda volta per lo stesso problema.',
        'Mi dispiace: il pezzo era difettoso e il secondo intervento è stato naturalmente gratuito.',
      ],
      [5, 'Persona seria e disponibile anche di sabato.'],
      [4, 'Tutto bene, lo richiamerò.'],
      [5, null],
      [5, 'Ha trovato subito la causa dell’infiltrazione, che altri due idraulici non avevano visto.'],
      [5, 'Bagno rifatto in dieci giorni, come promesso.'],
      [4, 'Bravo e veloce, ma al telefono non è sempre facile da raggiungere.'],
      [5, 'Massima trasparenza su tempi e costi.'],
      [5, null],
      [5, 'Ha installato la nuova doccia e si è occupato anche dello smaltimento di quella vecchia.'],
      [3, 'Il lavoro è fatto bene, la pulizia finale un po’ meno.'],
      [5, 'Intervento urgente di domenica sera: ci ha salvato il fine settimana.'],
      [4, 'Buon rapporto tra qualità e prezzo.'],
      [5, 'Cortese con noi e paziente con il nostro cane!'],
      [5, null],
    ],
  },
  {
    merchantId: 141,
    tagId: 507,
    rows: [
      [5, 'Sono arrivati in due e hanno finito prima del previsto.'],
      [4, 'Seri e organizzati.'],
      [5, null],
      [5, 'È la terza volta che li chiamiamo: sempre impeccabili.'],
      [4, 'Prezzo giusto, ma l’appuntamento è stato spostato una volta.'],
      [2, 'Bravi, però per il preventivo ho aspettato una settimana.'],
      [5, null],
      [5, 'Scarico liberato in venti minuti.'],
      [4, 'Gentili e ordinati.'],
    ],
  },
  {
    merchantId: 108,
    tagId: 512,
    rows: [
      [5, 'Ha messo a norma tutto l’impianto e rilasciato la certificazione.'],
      [4, 'Veloce e preciso.'],
      [5, null],
    ],
  },
  {
    merchantId: 110,
    tagId: 501,
    rows: [
      [5, 'Un ascolto attento fin dal primo colloquio.'],
      [5, 'Professionale, empatica e puntuale.'],
      [5, null],
      [4, 'Gli incontri in videochiamata funzionano benissimo.'],
      [5, 'Un percorso che consiglio a tutti.'],
    ],
  },
  {
    merchantId: 111,
    tagId: 508,
    rows: [
      [5, 'Pareti perfette e colori scelti con gusto.'],
      [4, 'Lavoro accurato, casa lasciata in ordine.'],
    ],
  },
];

/**
 * Dates count back from the timeline's fixed moment, so the same timeline always gives the same
 * reviews.
 */
export function seedReviews({ ago }: Timeline): Review[] {
  // `index` starts again at 0 for each merchant. Authors run through the 18 ids from 21 to 38, and
  // adding `merchantId` lets merchants start at different ones: 104 begins at 21 + 104 % 18 = 35.
  // A list of more than 18 rows repeats its authors. Every fourth review has no tag, every fifth
  // is unverified, and each is 13 days older than the one before: 6, 19, 32 days.
  const reviews = rowsOfMerchants.flatMap(({ merchantId, tagId, rows }) =>
    rows.map(
      ([rating, comment, reply], index): Omit<Review, 'id' | 'uuid'> => ({
        merchantId,
        authorId: 21 + ((index + merchantId) % 18),
        quoteId: null,
        tagId: index % 4 === 3 ? null : tagId,
        rating,
        comment,
        createdAt: ago({ days: 6 + index * 13 }),
        status: 'APPROVED',
        reply: reply === undefined ? null : { body: reply, status: 'APPROVED' },
        verified: index % 5 !== 4,
      }),
    ),
  );
  // Carla has reviewed the plumber whom she hired.
  const ofCarla: Omit<Review, 'id' | 'uuid'> = {
    merchantId: 104,
    authorId: 1,
    quoteId: 1010,
    tagId: 507,
    rating: 5,
    comment: 'Veloce e cordiale: il rubinetto della cucina non gocciola più.',
    createdAt: ago({ days: 20 }),
    status: 'APPROVED',
    reply: null,
    verified: true,
  };
  // Ids are given after flattening, so they run on across merchants: 43 rows take 801 to 843 and
  // Carla's review, being last, takes 844. The list isn't sorted by date as a whole: hers is 20
  // days old but stands after much older ones.
  return [...reviews, ofCarla].map((review, index) => ({
    id: 801 + index,
    uuid: seedUuid('review', 801 + index),
    ...review,
  }));
}
