import { Map as ImmutableMap } from 'immutable';
import { createReducer } from '../createReducer';
import { keepEqual } from '../entities/records';

export const FORM_GOT = 'FORM_GOT';
export const FORM_CLEARED = 'FORM_CLEARED';

/** The request maker's form definitions by the uuid of their service. One of the entities. */
export const formsReducer = createReducer(ImmutableMap<string, unknown>(), {
  [FORM_GOT]: (forms, { form, tagUuid }: { form: unknown; tagUuid: string }) =>
    forms.set(tagUuid, keepEqual(forms.get(tagUuid), form)),
  [FORM_CLEARED]: () => ImmutableMap<string, unknown>(),
});
