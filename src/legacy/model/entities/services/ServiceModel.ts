import { type Set as ImmutableSet, type MapOf, Map as toMap, Set as toSet } from 'immutable';
import { BaseModel, getInstance } from '../getInstance';
import { toText } from '../toText';
import type { Relation } from './relations';

/** The ids under which a service was looked up so far. */
export type ServiceRelations = MapOf<Record<Relation, ImmutableSet<unknown>>>;

/** A kind of job that merchants offer. */
export type ServiceModel = MapOf<{
  id: string;
  name: string;
  recommendationScore?: number;
  /** Among those recommended last. */
  recommended?: boolean;
  relations: ServiceRelations;
}>;

export const ServiceModel = BaseModel.merge({
  relations: toMap({ category: toSet(), group: toSet(), merchant: toSet(), partnerLandingPage: toSet() }),
});

export const map = (service: { id: unknown }) => ({ ...service, id: toText(service.id) });

export const toService = (raw: unknown): ServiceModel => getInstance(raw, ServiceModel, map);
