/*
 * Describes the questions of a form as a union told apart by `type`, with one list of questions
 * for each intent. Code has to check `type` before it reads fields such as `options`, which only
 * some kinds have.
 */
import type { Uuid } from './primitives.ts';

export type Intent = 'AVAILABILITY' | 'QUESTION' | 'QUOTE';

/**
 * The info page and the merchants page lack these, so a title can't be read from just any
 * question.
 */
type Headed = { title: string; info: string | null };
type Option = { label: string; value: string };

/**
 * Checking `fillable` narrows the option: only a fillable one has a placeholder.
 */
export type ChoiceOption =
  | { uuid: Uuid; label: string; indifferent: boolean; fillable: true; placeholder: string }
  | { uuid: Uuid; label: string; indifferent: boolean; fillable: false };

export type ChoiceQuestion = Headed & {
  type: 'multiple-choice' | 'single-choice';
  uid: string;
  uuid: Uuid;
  required: boolean;
  jobPreference: boolean;
  pricePolicy: boolean;
  pricePolicyType: 'addon-1' | 'addon-2' | 'base' | null;
  options: ChoiceOption[];
};

/** `uid` is the key of the answer: "concept…" for choices and free text, else the question's type. */
export type FormQuestion =
  | ChoiceQuestion
  | (Headed & { type: 'attachment'; uid: 'attachment'; placeholder: string; required: boolean })
  | (Headed & { type: 'contact-method'; uid: 'contact-method'; options: Option[] })
  | (Headed & { type: 'email'; uid: 'email'; placeholder: string })
  | { type: 'info-page'; uid: 'info-page' }
  | { type: 'merchants'; uid: 'merchants' }
  | (Headed & { type: 'name'; uid: 'name'; placeholder: string })
  | (Headed & { type: 'phone'; uid: 'phone'; placeholder: string })
  | (Headed & {
      type: 'textarea';
      uid: string;
      uuid: Uuid;
      /**
       * Names a choice option besides the question's own `uuid`; the two aren't interchangeable.
       */
      choiceOptionUuid: Uuid;
      placeholder: string;
      required: boolean;
    })
  | (Headed & { type: 'when'; uid: 'when'; options: Option[] })
  | (Headed & { type: 'where'; uid: 'where'; precise: boolean });

/** What a customer is asked about one tag. */
export type Form = {
  tagId: number;
  uuid: Uuid;
  tagStructureUuid: Uuid;
  /**
   * `Record` requires all three intents, so a form can't leave one out.
   */
  variants: Record<Intent, { uuid: Uuid; questions: FormQuestion[] }>;
};
