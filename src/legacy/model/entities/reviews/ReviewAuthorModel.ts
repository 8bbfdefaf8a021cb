/*
 * Turns a raw review author into an immutable record whose id is text, whatever type the server
 * sent.
 */
import type { MapOf } from 'immutable';
import { BaseModel, getInstance } from '../getInstance';
import { toText } from '../toText';

export type ReviewAuthorModel = MapOf<{ id: string; name: string; surname: string }>;

export const map = (author: { id: unknown }) => ({ ...author, id: toText(author.id) });

export const toReviewAuthor = (raw: unknown): ReviewAuthorModel => getInstance(raw, BaseModel, map);
