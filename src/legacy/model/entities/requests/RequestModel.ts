/*
 * Describes the fields that requests share and turns a raw server request into that shape. `map`
 * converts ids to text, settles on one format for questions and cleans up schedule and taxonomy;
 * it returns a plain object, which `getInstance` takes together with the defaults in
 * `RequestModel`. The customer's model wraps this `map` and adds its own fields.
 */
import type { List, MapOf } from 'immutable';
import { BaseModel, getInstance } from '../getInstance';
import type { LocalityModel } from '../merchants/LocalityModel';
import { toText } from '../toText';
import { uuid } from '../uuid';
import type { RequestStatus } from './requestVocabulary';

export type QuestionModel = MapOf<{
  answers: List<MapOf<{ uuid: string; value: string }>>;
  label: string;
  uuid: string;
}>;

/** The service that is asked for. */
export type RequestTaxonomyModel = MapOf<{ tag: MapOf<{ id: string; name: string; uuid?: string }> }>;

export type RequestFields = {
  _status: RequestStatus;
  createdAt: string;
  /** When it stops accepting quotes. */
  expiresAt?: string;
  /** Whether the customer has chosen a merchant. */
  hired: boolean;
  id: string;
  location: LocalityModel;
  phone?: string;
  phoneNumberShared: boolean;
  questions: List<QuestionModel>;
  /**
   * Null when the server sent neither a date nor a description, so `{ date: null, description:
   * null }` doesn't pass for a schedule.
   */
  schedule?: MapOf<{ date?: string; description?: string; timingLabel?: string; timingValue?: string }> | null;
  statusChangedAt: string;
  taxonomy: RequestTaxonomyModel;
  uuid: string;
};

/**
 * Until the server says otherwise, the phone number counts as not shared.
 */
export const RequestModel = BaseModel.merge({ phoneNumberShared: false });

type ServerField = { answers?: readonly string[] | null; question: string };

export type ServerRequest = {
  /**
   * Read when `questions` is missing or empty. `{ question: 'Where?', answers: ['Here'] }` becomes
   * a question labelled 'Where?' with one answer; null answers become an empty list.
   */
  fields?: readonly ServerField[] | null;
  id: unknown;
  questions?: readonly unknown[] | null;
  schedule?: { date?: string | null; description?: string | null } | null;
  status?: unknown;
  taxonomy?: { tag?: { id?: unknown } } | null;
};

/** Older requests have plain questions and answers; screens need something to tell them apart by. */
const toQuestion = ({ answers, question }: ServerField) => ({
  answers: (answers ?? []).map((value) => ({ uuid: uuid(), value })),
  label: question,
  uuid: uuid(),
});

/**
 * A missing tag stays undefined, so no tag is made up around an absent id.
 */
const mapTaxonomy = ({ tag, ...taxonomy }: { tag?: { id?: unknown } }) => ({
  ...taxonomy,
  tag: tag && { ...tag, id: toText(tag.id) },
});

/** `_status` is what counts; the server's raw `status` is dropped. */
export const map = ({ fields, status, ...request }: ServerRequest) => ({
  ...request,
  id: toText(request.id),
  questions: request.questions?.length ? request.questions : (fields ?? []).map(toQuestion),
  schedule: request.schedule?.date || request.schedule?.description ? request.schedule : null,
  taxonomy: request.taxonomy && getInstance<RequestTaxonomyModel>(request.taxonomy, BaseModel, mapTaxonomy),
});
