/*
 * Checks the form decoder by itself, since forms have no mapper. A valid form must come back with
 * all its fields, and one bad question must refuse the whole form, which reads as undefined.
 */
import { isRight } from '@/services/codecs/either';
import { makeGetFormDecoder } from './forms';

const headed = { info: null, title: 'Che lavoro ti serve?', uid: 'concept-1' };
const option = { fillable: false, indifferent: false, label: 'Altro', uuid: 'option-1' };
/**
 * Holds both shapes of option: one that can't be filled in, without a placeholder, and one that
 * can, with it.
 */
const choice = {
  ...headed,
  jobPreference: false,
  options: [option, { ...option, fillable: true, placeholder: 'Quale?' }],
  pricePolicy: true,
  pricePolicyType: null,
  required: true,
  type: 'single-choice',
  uuid: 'question-1',
};
const where = { ...headed, precise: true, type: 'where' };

/**
 * Wraps the questions in an otherwise complete form, so a refusal can only come from them.
 */
const read = (...questions: object[]) => {
  const answer = { formDefinitionUuid: 'form', formVariantUuid: 'variant', questions, tagStructureUuid: 'tag' };
  const result = makeGetFormDecoder().decode(answer);
  return isRight(result) ? result.right.get('questions').toJS() : undefined;
};

it('keeps the questions with all that they carry', () => {
  // No codec names `description`, yet it must survive.
  const questions = [{ ...where, description: 'Dove?' }, { type: 'merchants', uid: 'merchants' }, choice];
  expect(read(...questions)).toEqual(questions);
});

// Each case spoils one thing. The last option fits neither shape: it lacks the placeholder that
// true demands, and true is not the literal false.
it.each([
  ['of an unknown type', { ...where, type: 'info-page' }],
  ['without its explanation', { ...where, info: undefined }],
  ['with an unknown price', { ...choice, pricePolicyType: 'addon-3' }],
  ['with a free text that has no hint', { ...choice, options: [{ ...option, fillable: true }] }],
])('refuses a form that has a question %s', (_, question) => {
  expect(read(where, question)).toBeUndefined();
});
