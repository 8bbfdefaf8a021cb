/*
 * Serves the form that belongs to a tag, in the variant for the customer's intent. The tag is
 * looked up first, then the intent is checked, and only then is the form searched.
 */
import { Hono } from 'hono';
import type { Intent } from '../../data/types/forms.ts';
import type { Area } from '../../http/Area.ts';
import { isOlderClient } from '../../http/callers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { requireByIdentifier } from '../../http/requireByIdentifier.ts';

/** What a customer is asked about a job. */
export const forms: Area = new Hono();

/**
 * "satisfies" makes the compiler check each name against Intent, while the wider type lets
 * includes take any string. An intent missing from this list would go unnoticed by the compiler
 * and be refused.
 */
const intents: readonly string[] = ['AVAILABILITY', 'QUESTION', 'QUOTE'] satisfies Intent[];
const isIntent = (value: string): value is Intent => intents.includes(value);

forms.get('/api/tags-manager/api/v1/form-definition/:tagUuid', (call) => {
  const { state } = call.var;
  const tag = requireByIdentifier(state.tags, call.req.param('tagUuid'));
  // Only an absent intent becomes QUOTE; an empty one is refused as unknown.
  const intent = call.req.query('intent') ?? 'QUOTE';
  if (!isIntent(intent)) throw new Refusal(400, 'The intent is unknown', errorCodes.invalidParameter);
  const form = state.forms.find(({ tagId }) => tagId === tag.id);
  if (form === undefined) throw new Refusal(404, 'The tag has no form');
  const { uuid, questions } = form.variants[intent];
  return call.json({
    formDefinitionUuid: form.uuid,
    formVariantUuid: uuid,
    tagStructureUuid: form.tagStructureUuid,
    // The older client refuses a whole form for the sake of this page, which it doesn't know.
    questions: isOlderClient(call) ? questions.filter(({ type }) => type !== 'info-page') : questions,
  });
});
