/*
 * Checks the decoding and mapping of reviews and of replies to them. Changes are spread over one
 * valid review and read with `readAnswer`, which gives undefined for a refused one.
 */
import { makeGetReviewDecoder, makeGetReviewMapper, makePostReplyDecoder, makePostReplyMapper } from './reviews';
import { readAnswer } from './shared/readAnswer';

const tag = {
  active: true,
  features: ['OTHER', 'SERP_PAGE'],
  id: 5,
  name: 'Idraulico',
  requirePreciseLocation: false,
  slug: 'idraulico',
  uuid: 'tag-5',
};
const author = { canceled: false, email: 'carla@demo.example', id: 1, name: 'Carla', surname: 'B.', uuid: 'user-1' };
const review = {
  author,
  createdAt: '2027-01-01T09:00:00+01:00',
  id: 42,
  merchantId: 7,
  rating: 5,
  status: 'APPROVED',
  uuid: 'review-42',
  verified: true,
};

const read = (change: object) => readAnswer(makeGetReviewDecoder(), makeGetReviewMapper(), { ...review, ...change });

it('gives the store a review as screens read it', () => {
  const mapped = { ...review, author: { ...author, id: '1' }, id: '42', merchantId: '7' };
  expect(read({ added: 1, author: { ...author, added: 1 } })).toEqual(mapped);
  // `added` stays on the tag, read with `map`, but is dropped from the taxonomy around it, read
  // with `strict`. The unknown feature goes too.
  expect(read({ taxonomy: { added: 1, tag: { ...tag, added: 1 } } })).toEqual({
    ...mapped,
    taxonomy: { tag: { ...tag, added: 1, features: ['SERP_PAGE'] } },
  });
});

// A rating of 6 is out of range, '5' is text, and REJECTED is a status for replies but not for
// reviews.
it.each([{ rating: 6 }, { rating: '5' }, { status: 'REJECTED' }, { reply: { body: 'Grazie', status: 'NEW' } }])(
  'refuses %p',
  (change) => {
    expect(read(change)).toBeUndefined();
  },
);

it('cleans a reply', () => {
  const reply = { body: ' Grazie! ', status: 'APPROVED' };
  // Only the spaces around the words go; the status stays.
  expect(readAnswer(makePostReplyDecoder(), makePostReplyMapper(), { reply })).toEqual({
    reply: { ...reply, body: 'Grazie!' },
  });
});
