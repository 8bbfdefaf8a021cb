import { seedUuid } from './seedUuid.ts';
import type { Timeline } from './timeline.ts';
import type { Review } from './types/merchants.ts';

type Row = [rating: Review['rating'], comment: string | null];

const praise: Row[] = [
  [5, 'Puntuale, gentile e molto preciso. Ha risolto la perdita in mezz’ora e ha lasciato il bagno pulitissimo.'],
  [5, 'Preventivo chiaro e rispettato al centesimo.'],
  [4, 'Ottimo lavoro, è arrivato solo con un po’ di ritardo.'],
  [5, null],
  [5, 'Lo avevo già chiamato due anni fa e l’ho richiamato senza pensarci.'],
  [3, 'Lavoro discreto, ma il prezzo finale era più alto di quanto immaginassi.'],
  [5, 'Mi ha spiegato ogni passaggio e consigliato una soluzione più economica. Consigliatissimo!'],
  [4, null],
  [5, 'Caldaia sostituita in una sola mattina.'],
  [2, 'Ho dovuto chiamarlo una seconda volta per lo stesso problema.'],
  [5, 'Persona seria e disponibile anche di sabato.'],
  [4, 'Tutto bene, lo richiamerò.'],
  [5, null],
];

const replies: Record<number, Review['reply']> = {
  1: { body: 'Grazie Andrea, è stato un piacere lavorare da voi!', status: 'APPROVED' },
  9: {
    body: 'Mi dispiace: il pezzo era difettoso e il secondo intervento è stato naturalmente gratuito.',
    status: 'APPROVED',
  },
};

/** How many reviews each merchant has. */
const counts: [merchantId: number, tagId: number, count: number][] = [
  [104, 507, 24],
  [141, 507, 9],
  [108, 512, 3],
  [110, 501, 5],
  [111, 508, 2],
];

export function seedReviews({ ago }: Timeline): Review[] {
  const reviews = counts.flatMap(([merchantId, tagId, count]) =>
    Array.from({ length: count }, (_, index): Omit<Review, 'id' | 'uuid'> => {
      const [rating, comment] = praise[index % praise.length] ?? [5, null];
      return {
        merchantId,
        authorId: 21 + ((index + merchantId) % 18),
        quoteId: null,
        tagId: index % 4 === 3 ? null : tagId,
        rating,
        comment,
        createdAt: ago({ days: 6 + index * 13 }),
        status: 'APPROVED',
        reply: merchantId === 104 ? (replies[index] ?? null) : null,
        verified: index % 5 !== 4,
      };
    }),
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
  return [...reviews, ofCarla].map((review, index) => ({
    id: 801 + index,
    uuid: seedUuid('review', 801 + index),
    ...review,
  }));
}
