import { build } from '@/device/build';
import { list, strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { nullable, oneOf, optional } from '@/services/codecs/unions';
import { Map } from '@/services/collections/immutable';
import { apiOrigins } from '@/services/configuration/origins';
import { toOrigin } from '@/services/configuration/toOrigin';
import { ENVIRONMENT, weAreInWeb } from '../../environment/environment';
import { defineRoute } from '../defineRoute';

/** Names this application to the analytics and in new requests. A browser has none. */
export const clientId = weAreInWeb ? '' : build.settings.CLIENT_ID;

const staticPagesSuffixes = {
  IT: {
    faqContactForm: '/faq_contact_form',
    faqCustomer: '/faq_customer',
    faqGeneric: '/faq',
    faqMerchant: '/faq_merchant',
    homepage: '/',
    howItWorksCustomer: '/come_funziona_customer',
    howItWorksMerchant: '/come_funziona_pro',
    impressum: '/impressum',
    login: '/authentication/login',
    merchantSignup: '/signup/merchant',
    privacyPolicy: '/privacy_policy',
    searchServices: '/servizi',
    termsAndConditions: '/terms',
  },
} as const;

const showcase = strict({
  items: list(strict({ image: t.string, label: t.string, tagUuid: t.string })),
  subtitle: nullable(t.string),
  title: nullable(t.string),
});

const fields = {
  app: strict({ androidAppStoreURL: t.string, iosAppStoreURL: t.string, minSupportedVersion: t.string }),
  auth: strict({}),
  contact: strict({
    emails: strict({ help: t.string, sales: t.string, support: t.string }),
    phones: strict({ landlineVerification: t.string }),
  }),
  customer: strict({ primaryShowcase: showcase, secondaryShowcase: showcase }),
  i18n: strict({
    country: t.literal('IT'),
    currency: strict({ code: t.string, name: t.string, symbol: t.string }),
    language: strict({ current: t.literal('it'), fallback: t.literal('it') }),
  }),
  merchant: strict({ defaultActivityType: oneOf('PERSONAL', 'PRIVATE') }),
  payments: strict({ paypal: strict({ environment: oneOf('production', 'sandbox') }) }),
};

const configuration = strict(fields);

/** What the mapper below makes of an answer, as the device keeps it for the next start. */
export const storedConfigCodec = strict({
  ...fields,
  clientId: t.string,
  customer: optional(fields.customer),
  staticPages: t.record(t.string, t.string),
});

type Answer = t.TypeOf<typeof configuration>;

/** The pages of the website that the app links to. The build's environment decides, not that of the servers it calls. */
const getStaticPages = (country: keyof typeof staticPagesSuffixes) => {
  const origin = toOrigin(build.settings.LEGACY_WEB_BASE_URL || apiOrigins[country][ENVIRONMENT]);
  return Map<string, string>(staticPagesSuffixes[country]).map((suffix) => `${origin}${suffix}`);
};

/** The services shown to customers: worth a place only with something to show and something to say about it. */
const hasShowcase = (customer: ReturnType<Answer['toJSON']>['customer']): boolean => {
  const showcases = [customer.get('primaryShowcase'), customer.get('secondaryShowcase')];
  return (
    showcases.some((showcase) => !showcase.get('items').isEmpty()) &&
    showcases.some((showcase) => showcase.get('title') || showcase.get('subtitle'))
  );
};

export const makeGetConfigDecoder = () => configuration;

export const makeGetConfigMapper = () => (answer: Answer) => {
  const { customer, ...rest } = answer.toJSON();
  return Map({
    ...rest,
    ...(hasShowcase(customer) && { customer }),
    clientId,
    staticPages: getStaticPages(rest.i18n.get('country')),
  });
};

export const configs = {
  GET_CONFIG: defineRoute('GET', 'configs/mobile-native', {
    makeDecoder: makeGetConfigDecoder,
    makeMapper: makeGetConfigMapper,
  }),
};
