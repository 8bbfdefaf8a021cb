import { list, map } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { oneOf, optional } from '@/services/codecs/unions';
import { List, Map } from '@/services/collections/immutable';
import { uuid } from '../../../model/entities/uuid';

/** "DIRECT" when the customer picked this merchant. */
export const contactType = oneOf('DIRECT', 'GENERIC', 'INDIRECT');

export const requestAttachments = map({
  description: optional(t.string),
  files: list(map({ mimeType: t.string, name: t.string, path: t.string })),
});

/** What the customer answered, as requests of old forms have it. */
export const requestFields = list(map({ answers: list(t.string), question: t.string }));

export const requestQuestions = list(
  map({ answers: list(map({ uuid: t.string, value: t.string })), label: t.string, uuid: t.string }),
);

type Attachments = t.TypeOf<typeof requestAttachments>;
type Fields = t.TypeOf<typeof requestFields>;
type Questions = t.TypeOf<typeof requestQuestions>;

export const fillAttachments = (attachments: Attachments = Map({ files: List() }) as Attachments): Attachments =>
  attachments;

/** Screens read questions alone, so those of an old form are made from its fields. */
export const fillQuestions = (questions: Questions = List(), fields: Fields = List()): Questions =>
  questions.isEmpty()
    ? fields.map((field) =>
        Map({
          answers: field.get('answers').map((value) => Map({ uuid: uuid(), value })),
          label: field.get('question'),
          uuid: uuid(),
        }),
      )
    : questions;
