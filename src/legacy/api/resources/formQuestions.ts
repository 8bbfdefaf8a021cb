/*
 * Describes the questions a form can ask, one codec for each kind, told apart by the literal in
 * `type`. Shared fields are spread in from common objects, so a change there reaches several kinds
 * at once. The codecs are built with `map`, which keeps fields it doesn't know. `./forms` joins
 * them into one union.
 */
import { list, map } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { nullable, oneOf, union } from '@/services/codecs/unions';

/**
 * `info` may be null but not missing: a question without it is refused.
 */
const headed = { info: nullable(t.string), title: t.string, uid: t.string };

/**
 * In `options`, `fillable` decides the shape: an option with true needs a `placeholder`, one with
 * false doesn't. A `pricePolicyType` outside the three, such as 'addon-3', refuses the question.
 */
const choices = {
  ...headed,
  jobPreference: t.boolean,
  options: list(
    union(
      map({
        fillable: t.literal(true),
        indifferent: t.boolean,
        label: t.string,
        placeholder: t.string,
        uuid: t.string,
      }),
      map({ fillable: t.literal(false), indifferent: t.boolean, label: t.string, uuid: t.string }),
    ),
  ),
  pricePolicy: t.boolean,
  pricePolicyType: nullable(oneOf('addon-1', 'addon-2', 'base')),
  required: t.boolean,
  uuid: t.string,
};

/**
 * Plain pairs without a `uuid`, unlike the options in `choices`.
 */
const options = list(map({ label: t.string, value: t.string }));

export const AttachmentsQuestion = map(
  { ...headed, placeholder: t.string, required: t.boolean, type: t.literal('attachment') },
  'AttachmentsQuestion',
);

/**
 * Carries no `required`, unlike the attachment, choice and textarea questions.
 */
export const ContactMethodQuestion = map(
  { ...headed, options, type: t.literal('contact-method') },
  'ContactMethodQuestion',
);

export const EmailQuestion = map({ ...headed, placeholder: t.string, type: t.literal('email') }, 'EmailQuestion');

/** Chooses among merchants; it has no text of its own. */
export const MerchantsQuestion = map({ type: t.literal('merchants'), uid: t.string }, 'MerchantsQuestion');

/**
 * Has the same fields as `SingleChoiceQuestion`, so `type` alone tells the two apart.
 */
export const MultipleChoiceQuestion = map({ ...choices, type: t.literal('multiple-choice') }, 'MultipleChoiceQuestion');

export const NameQuestion = map({ ...headed, placeholder: t.string, type: t.literal('name') }, 'NameQuestion');

export const PhoneQuestion = map({ ...headed, placeholder: t.string, type: t.literal('phone') }, 'PhoneQuestion');

export const SingleChoiceQuestion = map({ ...choices, type: t.literal('single-choice') }, 'SingleChoiceQuestion');

/** The text is sent as the free text of the option `choiceOptionUuid`. */
export const TextareaQuestion = map(
  {
    ...headed,
    choiceOptionUuid: t.string,
    placeholder: t.string,
    required: t.boolean,
    type: t.literal('textarea'),
    uuid: t.string,
  },
  'TextareaQuestion',
);

export const WhenQuestion = map({ ...headed, options, type: t.literal('when') }, 'WhenQuestion');

/** `precise` asks for an exact address. */
export const WhereQuestion = map({ ...headed, precise: t.boolean, type: t.literal('where') }, 'WhereQuestion');
