import { merge } from '../utils/text';

type ContextualEvent = { id: string; payload: Readonly<Record<string, unknown>>; subjectId: string | number };

/** An event told once for each subject, not once a run. */
export const buildContextualEventPayload = ({ id, payload, subjectId }: ContextualEvent) => ({
  id: merge([id, subjectId], '-'),
  payload: { ...payload, Label: Number(subjectId) },
});
