/*
 * Joins the question codecs into the definition of a form and declares the route that fetches it
 * by `tagUuid`. The route is written out as an `ApiRouteDefinition` instead of going through
 * `defineRoute`, and it has no mapper.
 */
import { list, map } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { union } from '@/services/codecs/unions';
import type { ApiRouteDefinition } from '../defineRoute';
import {
  AttachmentsQuestion,
  ContactMethodQuestion,
  EmailQuestion,
  MerchantsQuestion,
  MultipleChoiceQuestion,
  NameQuestion,
  PhoneQuestion,
  SingleChoiceQuestion,
  TextareaQuestion,
  WhenQuestion,
  WhereQuestion,
} from './formQuestions';

/**
 * Lists each type of question that a form may hold. A type missing here refuses the whole form, so
 * a new codec has to be added to this union too.
 */
const question = union(
  AttachmentsQuestion,
  ContactMethodQuestion,
  EmailQuestion,
  MerchantsQuestion,
  MultipleChoiceQuestion,
  NameQuestion,
  PhoneQuestion,
  SingleChoiceQuestion,
  TextareaQuestion,
  WhenQuestion,
  WhereQuestion,
);

const formDefinition = map({
  formDefinitionUuid: t.string,
  formVariantUuid: t.string,
  questions: list(question),
  tagStructureUuid: t.string,
});

export type FormDefinition = t.TypeOf<typeof formDefinition>;

export const makeGetFormDecoder = () => formDefinition;

/** The forms have an API of their own, on the same origin. */
const endpoint = 'api/tags-manager/api/v1/form-definition/:tagUuid';
/**
 * Decoded and final type are the same, as nothing is mapped in between.
 */
const formRoute: ApiRouteDefinition<typeof endpoint, FormDefinition, FormDefinition> = {
  endpoint,
  makeDecoder: makeGetFormDecoder,
  method: 'GET',
};

export const forms = { QUERY: formRoute };
