import type { FileKey, Uuid } from './primitives.ts';

/** The catalogue is a tree: categories hold groups, groups hold services, services hold tags. */
export type Category = { id: number; uuid: Uuid; name: string; slug: string; image: FileKey };

export type ServiceGroup = { id: number; uuid: Uuid; categoryId: number; name: string };

export type Service = {
  id: number;
  uuid: Uuid;
  groupId: number;
  name: string;
  /** Services that suit a merchant who chose this one. */
  recommendations: { serviceId: number; score: number }[];
  /** What a newcomer earns, or how many requests there are. */
  potential: { type: 'demand' | 'earning'; value: number } | null;
};

export type GovernmentIncentive = { uuid: Uuid; name: 'bonus-casa'; percentage: number };

/** What a customer asks for and a merchant answers to. */
export type Tag = {
  id: number;
  uuid: Uuid;
  serviceId: number;
  name: string;
  slug: string;
  active: boolean;
  features: string[];
  requirePreciseLocation: boolean;
  governmentIncentives: GovernmentIncentive[];
  /** Place among the most wanted; null for the others. */
  popularity: number | null;
  /** Credits that answering a request costs, in hundredths. */
  quoteCostInCents: { min: number; avg: number; max: number };
  /** What others ask for such a job. */
  priceSuggestions: { type: 'PRICE_FIXED' | 'PRICE_HOURLY' | 'PRICE_INTERVAL'; min: number; max: number }[];
};
