/*
 * Builds the whole starting state of a demo server in memory. One timeline is made from `now` and
 * handed to the seeds that depend on the moment, so that their dates agree with one another. What
 * the seeds return is put beside lists that start empty, such as grants, mails and recorded calls.
 */
import { seedExperiments } from './experiments.ts';
import { seedFiles } from './files.ts';
import { seedForms } from './forms.ts';
import { seedMerchants } from './merchants.ts';
import { seedPayments } from './payments.ts';
import { seedAddresses, seedTowns } from './places.ts';
import { seedPreferences } from './preferences.ts';
import { seedQuoteTemplates } from './quoteTemplates.ts';
import { seedRequests } from './requests/seedRequests.ts';
import { seedReviews } from './reviews.ts';
import { seedCategories, seedServiceGroups, seedServices } from './services.ts';
import { seedTags } from './tags.ts';
import { createTimeline } from './timeline.ts';
import type { Instant } from './types/primitives.ts';
import type { ServerSettings, State } from './types/state.ts';
import { seedUsers } from './users.ts';

type Options = {
  /** The moment to which all dates are relative; a fixed one gives the same records every time. */
  now?: Instant;
  /**
   * Ends without a slash, because paths such as `/ricevute` are appended to it as they are.
   */
  origin?: string;
  /**
   * Laid over the defaults key by key: `{ showcases: false }` leaves the other defaults alone. A
   * key given as undefined still replaces its default.
   */
  settings?: Partial<ServerSettings>;
};

/** A server's whole knowledge, filled with the demo accounts and all that they show. */
export function createState({
  now = new Date().toISOString(),
  origin = 'http://localhost:4000',
  settings,
}: Options = {}): State {
  // `clockOffset` follows from the same `now`: a moment one hour in the past gives about
  // -3,600,000 milliseconds, the default about zero.
  const timeline = createTimeline(now);
  return {
    origin,
    startedAt: timeline.now,
    clockOffset: Date.parse(now) - Date.now(),
    nextId: 100_000,
    settings: {
      accessTokenSeconds: 3600,
      minSupportedVersion: '3.30.0',
      showcases: true,
      landlineVerificationSeconds: 15,
      ...settings,
    },
    experiments: seedExperiments(),
    faults: [],
    observations: {
      calls: [],
      unknownCalls: [],
      events: [],
      crashReports: [],
      mails: [],
      verificationCodes: [],
      activities: [],
      feedback: [],
    },

    users: seedUsers(timeline),
    grants: [],
    authorizationCodes: [],
    autologinCodes: [],
    resetTokens: [],

    towns: seedTowns(),
    addresses: seedAddresses(),

    categories: seedCategories(),
    serviceGroups: seedServiceGroups(),
    services: seedServices(),
    tags: seedTags(),
    forms: seedForms(),

    merchants: seedMerchants(timeline),
    preferences: seedPreferences(),
    reviews: seedReviews(timeline),

    ...seedRequests(timeline),
    quoteTemplates: seedQuoteTemplates(timeline),

    ...seedPayments(timeline, origin),

    files: seedFiles(timeline),
  };
}
