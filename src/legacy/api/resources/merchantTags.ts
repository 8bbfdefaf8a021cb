import { list, map } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { nullable, oneOf, union } from '@/services/codecs/unions';
import { extendedWorkingDistances } from '../../constants/merchants';
import { defineRoute } from '../defineRoute';

const item = { label: t.string, uuid: t.string };

/** The names tell error reports how deep a price was looked for. */
const question = <Answer extends t.Props>(name: string, answer: Answer) =>
  map({ ...item, answers: list(map({ ...item, ...answer })) }, name);

const pricedQuestion = question('PricePolicy1D', { price: map({ amount: nullable(t.number), type: t.string }) });
const nestedQuestion = question('PricePolicy2D', { question: pricedQuestion });

/** What a merchant charges, by the answers to one, two or three questions. */
export const PricePolicyCodec = map(
  { question: union(pricedQuestion, nestedQuestion, question('PricePolicy3D', { question: nestedQuestion })) },
  'PricePolicy',
);

const tagPreference = map({
  calendarPreference: nullable(map({ kind: oneOf('ALWAYS', 'DAILY'), unavailabilities: list(list(t.string)) })),
  jobPreference: nullable(map({ questions: list(question('Question', { accepted: t.boolean })) })),
  maximumWorkingDistance: oneOf(...extendedWorkingDistances),
  pricePolicies: list(PricePolicyCodec),
  tagName: t.string,
  tagUuid: t.string,
});

/** How a merchant works on one service: when, where, on which jobs and at what price. */
export type TagPreference = t.TypeOf<typeof tagPreference>;

export const makeGetTagPreferencesDecoder = () => tagPreference;
export const makeGetTagsPreferencesDecoder = () => list(tagPreference);

export const merchantTags = {
  GET: defineRoute('GET', 'merchants/:merchantUuid/tag-preferences/:tagUuid', {
    makeDecoder: makeGetTagPreferencesDecoder,
  }),
  QUERY: defineRoute('GET', 'merchants/:merchantUuid/tag-preferences', {
    makeDecoder: makeGetTagsPreferencesDecoder,
  }),
  UPDATE: defineRoute('PATCH', 'merchants/:merchantUuid/tag-preferences/:tagUuid'),
};
