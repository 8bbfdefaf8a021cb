import type { MapOf } from 'immutable';
import { mapObjectValues } from '../../../utils/record';
import { trim } from '../../../utils/text';
import { BaseModel, getInstance } from '../getInstance';

/** A merchant's answers to the profile's five questions; an unanswered one is empty. */
export type InterviewModel = MapOf<{ fifth: string; first: string; fourth: string; second: string; third: string }>;

export const InterviewModel = BaseModel.merge({ fifth: '', first: '', fourth: '', second: '', third: '' });

export const map = (answers: Readonly<Record<string, unknown>>) => mapObjectValues(answers)(trim);

export const toInterview = (raw: unknown): InterviewModel => getInstance(raw, InterviewModel, map);
