import type { MapOf } from 'immutable';
import { BaseModel, getInstance } from '../getInstance';
import { toText } from '../toText';

/** A hit of the search bar; each search adds fields of its own. */
export type SuggestionModel = MapOf<{ id: string; name: string; uuid?: string }>;

export const map = (suggestion: { id: unknown }) => ({ ...suggestion, id: toText(suggestion.id) });

export const toSuggestion = (raw: unknown): SuggestionModel => getInstance(raw, BaseModel, map);
