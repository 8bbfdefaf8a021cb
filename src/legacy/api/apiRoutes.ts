import { routes as events } from '../tracking/activitiesRoute';
import { auth } from './resources/auth';
import { billingAddresses } from './resources/billingAddresses';
import { cards } from './resources/cards';
import { configs } from './resources/configs';
import { contacts } from './resources/contacts';
import { counters } from './resources/counters';
import { creditPacks } from './resources/creditPacks';
import { customerPhones } from './resources/customerPhones';
import { customerRequests } from './resources/customerRequests';
import { devices } from './resources/devices';
import { feedbacks } from './resources/feedbacks';
import { forms } from './resources/forms';
import { geocoder } from './resources/geocoder';
import { me } from './resources/me';
import { merchantPhones } from './resources/merchantPhones';
import { merchantPotential } from './resources/merchantPotential';
import { merchantQuotes } from './resources/merchantQuotes';
import { merchantRequests } from './resources/merchantRequests';
import { merchants } from './resources/merchants';
import { merchantTags } from './resources/merchantTags';
import { messages } from './resources/messages';
import { paypal } from './resources/paypal';
import { presence } from './resources/presence';
import { quotes } from './resources/quotes';
import { requests } from './resources/requests';
import { reviews } from './resources/reviews';
import { services } from './resources/services';
import { settings } from './resources/settings';
import { subscribedEmails } from './resources/subscribedEmails';
import { suggestions } from './resources/suggestions';
import { tags } from './resources/tags';
import { taxonomy } from './resources/taxonomy';
import { transactions } from './resources/transactions';
import { uploads } from './resources/uploads';
import { validate } from './resources/validate';

/** Everything that the older screens ask of the marketplace, by domain and name. */
export const apiRoutes = {
  auth,
  billingAddresses,
  cards,
  configs,
  contacts,
  counters,
  creditPacks,
  customerPhones,
  customerRequests,
  devices,
  events,
  feedbacks,
  forms,
  geocoder,
  me,
  merchantPhones,
  merchantPotential,
  merchantQuotes,
  merchantRequests,
  merchantTags,
  merchants,
  messages,
  paypal,
  presence,
  quotes,
  requests,
  reviews,
  services,
  settings,
  subscribedEmails,
  suggestions,
  tags,
  taxonomy,
  transactions,
  uploads,
  validate,
};
