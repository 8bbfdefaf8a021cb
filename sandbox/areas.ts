import { activities } from './areas/activities.ts';
import { authorization } from './areas/authorization/authorization.ts';
import { forms } from './areas/catalogue/forms.ts';
import { services } from './areas/catalogue/services.ts';
import { tags } from './areas/catalogue/tags.ts';
import { configuration } from './areas/configuration.ts';
import { assets } from './areas/files/assets.ts';
import { uploads } from './areas/files/uploads.ts';
import { geocoder } from './areas/geocoder.ts';
import { hostedSearch } from './areas/hostedSearch.ts';
import { merchantDashboard } from './areas/merchantDashboard/merchantDashboard.ts';
import { profiles } from './areas/merchants/profiles.ts';
import { reviews } from './areas/merchants/reviews.ts';
import { signUp } from './areas/merchants/signUp.ts';
import { tagPreferences } from './areas/merchants/tagPreferences.ts';
import { pages } from './areas/pages.ts';
import { passwords } from './areas/passwords.ts';
import { cards } from './areas/payments/cards.ts';
import { payPal } from './areas/payments/payPal.ts';
import { purchases } from './areas/payments/purchases.ts';
import { wallets } from './areas/payments/wallets.ts';
import { conversations } from './areas/quotes/conversations.ts';
import { customerQuotes } from './areas/quotes/customerQuotes.ts';
import { merchantQuotes } from './areas/quotes/merchantQuotes.ts';
import { quoteTemplates } from './areas/quotes/quoteTemplates.ts';
import { reachability } from './areas/reachability.ts';
import { customerRequests } from './areas/requests/customerRequests.ts';
import { merchantRequests } from './areas/requests/merchantRequests.ts';
import { requests } from './areas/requests/requests.ts';
import { session } from './areas/session.ts';
import { sinks } from './areas/sinks.ts';
import { customerPhones } from './areas/verification/customerPhones.ts';
import { merchantPhones } from './areas/verification/merchantPhones.ts';
import { validation } from './areas/verification/validation.ts';
import type { Area } from './http/Area.ts';

/**
 * Everything that the server answers. A new area is a module that exports its routes, an entry here and a row for each
 * endpoint in the test beside this file. The pages come last: they take every path that nobody else serves.
 */
export const areas: readonly Area[] = [
  authorization,
  passwords,
  session,
  reachability,
  configuration,
  tags,
  services,
  forms,
  requests,
  customerRequests,
  merchantRequests,
  merchantQuotes,
  customerQuotes,
  quoteTemplates,
  conversations,
  activities,
  merchantDashboard,
  signUp,
  profiles,
  tagPreferences,
  reviews,
  wallets,
  purchases,
  cards,
  payPal,
  validation,
  customerPhones,
  merchantPhones,
  geocoder,
  hostedSearch,
  uploads,
  assets,
  sinks,
  pages,
];
