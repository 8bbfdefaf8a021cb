import type { AuthorizationCode, AutologinCode, Grant, ResetToken, User } from './accounts.ts';
import type { Category, Service, ServiceGroup, Tag } from './catalogue.ts';
import type { StoredFile } from './files.ts';
import type { Form } from './forms.ts';
import type { Merchant, Preference, Review } from './merchants.ts';
import type { Fault, Observations } from './observations.ts';
import type { BalanceEntry, Card, CreditPack, PayPalAccount, Transaction, Wallet } from './payments.ts';
import type { Address, Town } from './places.ts';
import type { Instant } from './primitives.ts';
import type { JobRequest, Message, Quote, QuoteTemplate, RequestView } from './requests.ts';

export type Experiment = { name: string; groups: Record<string, number> };

/** What staff would decide; the control surface changes it. */
export type ServerSettings = {
  accessTokenSeconds: number;
  minSupportedVersion: string;
  /** Both lists of services on the customer's home. */
  showcases: boolean;
  landlineVerificationSeconds: number;
};

/**
 * Everything that the server knows. Entities refer to each other by `id`. What follows from others (how many quotes a
 * request has, a merchant's rating) is worked out when somebody asks, never kept.
 */
export type State = {
  /** Where the server is reached; links and pictures point there. */
  origin: string;
  /** Moment to which the seeds are relative. */
  startedAt: Instant;
  /** Milliseconds that the server's clock is ahead of the machine's. */
  clockOffset: number;
  /** Greater than every id in use. */
  nextId: number;
  settings: ServerSettings;
  experiments: Experiment[];
  faults: Fault[];
  observations: Observations;

  users: User[];
  grants: Grant[];
  authorizationCodes: AuthorizationCode[];
  autologinCodes: AutologinCode[];
  resetTokens: ResetToken[];

  towns: Town[];
  addresses: Address[];

  categories: Category[];
  serviceGroups: ServiceGroup[];
  services: Service[];
  tags: Tag[];
  forms: Form[];

  merchants: Merchant[];
  preferences: Preference[];
  reviews: Review[];

  requests: JobRequest[];
  requestViews: RequestView[];
  quotes: Quote[];
  messages: Message[];
  quoteTemplates: QuoteTemplate[];

  wallets: Wallet[];
  balanceEntries: BalanceEntry[];
  creditPacks: CreditPack[];
  cards: Card[];
  payPalAccounts: PayPalAccount[];
  transactions: Transaction[];

  files: StoredFile[];
};
