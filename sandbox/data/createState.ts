import { seedExperiments } from './experiments.ts';
import { createTimeline } from './timeline.ts';
import type { Instant } from './types/primitives.ts';
import type { ServerSettings, State } from './types/state.ts';
import { seedUsers } from './users.ts';

type Options = {
  /** The moment to which all dates are relative; a fixed one gives the same records every time. */
  now?: Instant;
  origin?: string;
  settings?: Partial<ServerSettings>;
};

/** A server's whole knowledge, filled with the demo accounts and all that they show. */
export function createState({
  now = new Date().toISOString(),
  origin = 'http://localhost:4000',
  settings,
}: Options = {}): State {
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

    towns: [],
    addresses: [],

    categories: [],
    serviceGroups: [],
    services: [],
    tags: [],
    forms: [],

    merchants: [],
    preferences: [],
    reviews: [],

    requests: [],
    requestViews: [],
    quotes: [],
    messages: [],
    quoteTemplates: [],

    wallets: [],
    balanceEntries: [],
    creditPacks: [],
    cards: [],
    payPalAccounts: [],
    transactions: [],

    files: [],
  };
}
