/*
 * Checks which tag preferences the decoder keeps and which it refuses. There is no mapper for
 * them, so the decoder is called directly and its result compared with the same answer in
 * Immutable form. Small helpers build price policies of any depth.
 */
import { fromJS } from 'immutable';
import { isRight, right } from '@/services/codecs/either';
import { makeGetTagPreferencesDecoder } from './merchantTags';

const item = { label: 'Quante stanze?', uuid: 'item-1' };
/**
 * Puts a question under an answer of another one. Each call adds a level, so `nest(nest(priced))`
 * asks three questions before the price.
 */
const nest = (question: object) => ({ ...item, answers: [{ ...item, question }] });
const priced = { ...item, answers: [{ ...item, price: { amount: null, type: 'PRICE_FIXED' } }] };
const charge = (...questions: object[]) => ({ pricePolicies: questions.map((question) => ({ question })) });

const preference = {
  calendarPreference: { kind: 'DAILY', unavailabilities: [['MONDAY']] },
  jobPreference: { questions: [{ ...item, answers: [{ ...item, accepted: true }] }] },
  maximumWorkingDistance: 'unlimited',
  pricePolicies: [],
  tagName: 'Idraulico',
  tagUuid: 'tag-1',
};

it.each([
  ['prices by one, two and three questions', charge(priced, nest(priced), nest(nest(priced)))],
  ['no preferences', { calendarPreference: null, jobPreference: null }],
  ['what the server adds', { added: 1, jobPreference: { questions: [], added: 1 } }],
])('keeps %s', (_, change) => {
  const answer = { ...preference, ...change };
  // Equality with the whole answer also proves that unknown keys are kept, at the top and inside
  // `jobPreference`.
  expect(makeGetTagPreferencesDecoder().decode(answer)).toEqual(right(fromJS(answer)));
});

it.each([
  ['a preference left out', { jobPreference: undefined }],
  ['an unknown distance', { maximumWorkingDistance: '12' }],
  ['a distance that is no text', { maximumWorkingDistance: 10 }],
  ['prices by four questions', charge(nest(nest(nest(priced))))],
])('refuses %s', (_, change) => {
  // Null is a valid preference but a missing one isn't, and prices may go three questions deep,
  // not four.
  expect(isRight(makeGetTagPreferencesDecoder().decode({ ...preference, ...change }))).toBe(false);
});
