/*
 * Works out the links of a website's footer for a country. Small builders made by `link` fix `rel`
 * and `target`, and the two functions for legal links and columns put the results together, adding
 * or leaving out entries by country. Texts are returned as translation keys, so whoever draws the
 * footer has to translate them.
 */
import { getApiBaseUrl } from '@/services/configuration/configuration';
import { type Country, countries } from '@/services/localization/countries';

export type FooterLink = {
  href: string;
  rel: string;
  target: '_self' | '_blank';
  /** The key of its text. */
  text: string;
};

const hidden = 'noopener noreferrer nofollow';
const open = 'noopener noreferrer follow';

/**
 * Takes the link's manner first and its content second, so a manner can be named and used again.
 * `hiddenLink('support', '/faq')` gets the text `footer.support`.
 */
const link =
  (rel: string, target: FooterLink['target']) =>
  (text: string, href: string): FooterLink => ({ href, rel, target, text: `footer.${text}` });

const hiddenLink = link(hidden, '_blank');
const openLink = link(open, '_blank');
const samePage = link('follow', '_self');

/**
 * A country without an entry, such as Italy, gets no imprint link.
 */
const imprints: Partial<Record<Country, string>> = {
  AT: '/impressum',
  CH: '/de/impressum',
  DE: '/impressum',
  ES: '/aviso_legal',
  FR: '/mentions_legales',
};

const withoutCookiePolicy: readonly Country[] = ['ES', 'FR'];

/**
 * The order is the order of display. Germany gets four links; France three, without the cookie
 * policy; Italy three, without an imprint.
 */
export const legalLinksOf = (country: Country): FooterLink[] => {
  const imprint = imprints[country];
  return [
    hiddenLink('termsAndConditions', '/terms'),
    hiddenLink('privacyPolicy', '/terms/privacy-policy'),
    ...(withoutCookiePolicy.includes(country) ? [] : [hiddenLink('cookiePolicy', '/cookie-policy')]),
    ...(imprint ? [hiddenLink('impressum', imprint)] : []),
  ];
};

export const assistanceLink = hiddenLink('support', '/faq');

/**
 * A full record, unlike `imprints`: a new country doesn't compile until it has a page here.
 */
const safetyPages: Readonly<Record<Country, string>> = {
  AT: '/sicherheit-auftraggeber',
  CH: '/de/sicherheit-auftraggeber',
  DE: '/sicherheit-auftraggeber',
  ES: '/seguridad',
  FR: '/securite',
  IT: '/sicurezza',
};

/**
 * Without the `footer.` prefix, which `link` adds.
 */
const countryTexts: Readonly<Record<Country, string>> = {
  AT: 'internationalAustria',
  CH: 'internationalSwitzerland',
  DE: 'internationalGermany',
  ES: 'internationalSpain',
  FR: 'internationalFrance',
  IT: 'internationalItaly',
};

/**
 * Countries whose first column ends with a link to the trends page.
 */
const withTrends: readonly Country[] = ['DE', 'ES', 'FR', 'IT'];

/**
 * `title` is a complete translation key, prefix included, unlike the names given to `link`.
 */
export type FooterColumn = { title: string; links: readonly FooterLink[] };

/**
 * The first column has five fixed links, so Switzerland sees five, Germany six with the trends,
 * and Italy seven with the press review as well. The last column leaves out the country itself and
 * leads to the base address of each other one.
 */
export const footerColumnsOf = (country: Country): FooterColumn[] => {
  const isItaly = country === 'IT';
  return [
    {
      title: 'generic.tarvelino',
      links: [
        hiddenLink('assistance', '/faq'),
        samePage('aboutUs', '/about-us'),
        link('nofollow', '_self')('downloadApp', '/download'),
        hiddenLink('workWithUs', '/people/careers'),
        openLink('blog', country === 'CH' ? '/de/blog/' : '/blog/'),
        ...(isItaly ? [hiddenLink('pressReview', '/blog/categorie/rassegna-stampa/')] : []),
        ...(withTrends.includes(country) ? [link('follow', '_blank')('trends', '/trends/')] : []),
      ],
    },
    {
      title: 'footer.consumers',
      links: [samePage('howItWorks', '/how-it-works'), link('nofollow', '_blank')('security', safetyPages[country])],
    },
    {
      title: 'footer.merchants',
      links: [
        samePage('howItWorks', '/signup/merchant'),
        ...(isItaly
          ? [
              link('follow', '_blank')('testimonial', '/testimonial/'),
              link('follow', '_blank')('partnerships', '/partnerships/'),
            ]
          : []),
      ],
    },
    {
      title: 'footer.international',
      links: countries
        .filter((other) => other !== country)
        .map((other) => openLink(countryTexts[other], getApiBaseUrl(other))),
    },
  ];
};
