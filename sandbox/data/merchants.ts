/*
 * Produces the demo merchants by laying short profiles over a full set of defaults. Each profile
 * states only what sets its merchant apart, such as a refused phone number or an unfinished
 * verification. Image and document keys are plain strings here; the file seed reads them back from
 * these merchants to create the matching files. Both that seed and the server's state call
 * `seedMerchants` with the same timeline, and so get equal but separate lists.
 */
import { seedUuid } from './seedUuid.ts';
import type { Timeline } from './timeline.ts';
import type { Merchant, MerchantPhone } from './types/merchants.ts';

/**
 * The default locality. Merchants who don't name another share this very object, so a move must
 * replace `locality` and not edit it in place.
 */
const milano = { townId: 71, address: 'Via Solari 19', latitude: 45.4562, longitude: 9.163 };
/**
 * Shared in the same way by merchants 105, 106, 143 and 145.
 */
const monza = { townId: 72, address: 'Via Lecco 64', latitude: 45.5885, longitude: 9.2844 };
/**
 * Shared by merchants 109 and 144.
 */
const bergamo = { townId: 73, address: 'Via Borgo Palazzo 72', latitude: 45.6933, longitude: 9.6903 };

/**
 * Suits numbers that wait for no code, as `verificationCode` is always null. The landline of
 * merchant 106 is written out in full because it differs in type and has a code.
 */
const mobile = (number: string, verificationStatus: MerchantPhone['verificationStatus']): MerchantPhone => ({
  number,
  type: 'MOBILE',
  validationStatus: 'VALID',
  verificationStatus,
  verificationCode: null,
  firstReadAt: null,
});

/**
 * The four picked fields have no default and must be given; the rest may be left out. A profile is
 * spread last and only at the top level, so a nested object replaces the default as a whole:
 * merchant 104 has to repeat `linkedin: null` within `links`. A field given as undefined would
 * also hide its default.
 */
type Profile = Pick<Merchant, 'id' | 'userId' | 'slug' | 'name'> & Partial<Merchant>;

/** A merchant about whom only the necessary is known. */
export const createMerchant = (profile: Profile): Merchant => ({
  uuid: seedUuid('merchant', profile.id),
  dashboardVersion: 1,
  activityType: 'PERSONAL',
  activityYears: null,
  companyGroup: null,
  description: null,
  features: ['MERCHANT_INBOX'],
  interview: null,
  links: { facebook: null, linkedin: null, website: null },
  locality: milano,
  maximumWorkingDistance: '50',
  phone: null,
  profileImage: null,
  galleryImages: [],
  verificationDocuments: [],
  taxCode: null,
  vatCode: null,
  verificationStatus: 'VERIFIED',
  verificationCounters: { fiscalIdentifier: 0, phone: 0 },
  directContactTrial: null,
  directRequestPauseExpirationDate: null,
  firstQuote: false,
  inboxOpenedAt: null,
  eligibleForPPE: true,
  prospect: false,
  certifiedTags: [],
  topPro: [],
  ...profile,
});

/**
 * Numbering starts at 1: `gallery('ivo', 2)` gives `merchant_gallery_images/ivo-1.png` and
 * `merchant_gallery_images/ivo-2.png`. The part before the slash becomes the category of the
 * stored file.
 */
const gallery = (slug: string, count: number) =>
  Array.from({ length: count }, (_, index) => `merchant_gallery_images/${slug}-${index + 1}.png`);

/**
 * What is passed here is a short name, not the merchant's `slug`: `marco` belongs to
 * `rinaldi-idraulica`. The same short name must be a key in the table of faces, or the portrait
 * gets face 0.
 */
const portrait = (slug: string) => `merchant_profile_image/${slug}.png`;

/**
 * Sets the counters only; the status VERIFIED is already the default. Merchants 143 to 145 don't
 * spread this and are therefore VERIFIED with both counters at zero. The counters object is shared
 * by those who do spread it, so a new count needs a new object.
 */
const verified = { verificationCounters: { fiscalIdentifier: 1, phone: 1 } };

/**
 * `ago` is taken out of the timeline and called on its own, so it has to work without `this`. The
 * same holds for the payment seeds.
 */
export function seedMerchants({ ago, now }: Timeline): Merchant[] {
  // Read in UTC, so that the year doesn't depend on the time zone of the machine. With a `now` in
  // June 2024 this is 2023, and merchant 141, who uses the year before, gets 2022.
  const lastYear = new Date(now).getUTCFullYear() - 1;
  // Every `id` is the `userId` plus 100, as in 141 for user 41. The wallets are tied to merchants
  // by `userId` alone, so a merchant added here also needs an entry there to have credits. The
  // statuses cover the steps of verification: 105 lacks information, 106 is waiting, 107 was
  // refused, 142 is pending, and the others are VERIFIED.
  const profiles: Profile[] = [
    {
      ...verified,
      id: 104,
      userId: 4,
      slug: 'rinaldi-idraulica',
      name: 'Rinaldi Idraulica',
      activityYears: 14,
      description:
        'Idraulico a Milano da oltre dieci anni. Riparo perdite, sostituisco caldaie e rinnovo bagni completi.\n\n' +
        'Sopralluogo gratuito e preventivo scritto: il prezzo concordato non cambia.',
      interview: {
        first: 'Do un prezzo scritto prima di iniziare e lo rispetto: nessuna sorpresa a fine lavoro.',
        second: 'Mi piace risolvere in fretta un problema che può rovinare la giornata a una famiglia.',
        third: 'Quasi tutti chiedono quanto ci vorrà: rispondo dopo il sopralluogo, che è sempre gratuito.',
        fourth: 'Copro i pavimenti prima di iniziare e porto via io il materiale vecchio.',
        fifth: 'Ho rinnovato un bagno d’epoca sui Navigli senza toccare le piastrelle originali.',
      },
      links: {
        facebook: 'https://facebook.example/rinaldi.idraulica',
        linkedin: null,
        website: 'https://rinaldi-idraulica.example',
      },
      phone: mobile('3401234567', 'VERIFIED'),
      profileImage: portrait('marco'),
      galleryImages: gallery('marco', 10),
      verificationDocuments: ['merchant_identitydocument/marco-carta-identita.pdf'],
      taxCode: 'RNLMRC80A01F205Z',
      vatCode: '07643520567',
      directContactTrial: { status: 'INAPPLICABLE' },
      certifiedTags: ['f6e9a107-ef24-11e8-a21b-02286126d5c8'],
      topPro: [
        { type: 'YEAR', year: lastYear },
        { type: 'FIRST_SEMESTER', year: lastYear },
      ],
      inboxOpenedAt: ago({ days: 1 }),
    },
    {
      id: 105,
      userId: 5,
      slug: 'piera-conti',
      name: 'Piera Conti',
      locality: monza,
      phone: mobile('3475556677', 'PENDING'),
      verificationStatus: 'MISSING_INFO',
      firstQuote: true,
      directContactTrial: { status: 'VIABLE', amountOfAvailableFreeQuotes: 3, totalAmountOfFreeQuotes: 3 },
    },
    {
      id: 106,
      userId: 6,
      slug: 'esposito-traslochi',
      name: 'Esposito Traslochi',
      activityYears: 6,
      description: 'Traslochi in tutta la Lombardia con furgone, montatori e materiale per l’imballaggio.',
      locality: monza,
      phone: {
        number: '0392345678',
        type: 'LANDLINE',
        validationStatus: 'VALID',
        verificationStatus: 'PENDING',
        verificationCode: '4821',
        firstReadAt: null,
      },
      profileImage: portrait('lello'),
      taxCode: 'SPSRFL85C12F839K',
      vatCode: '09876540158',
      verificationStatus: 'WAITING_FOR_INFO',
    },
    {
      id: 107,
      userId: 7,
      slug: 'rita-moretti-pulizie',
      name: 'Rita Moretti Pulizie',
      activityYears: 3,
      description: 'Pulizie di casa e ufficio con prodotti ecologici, anche una volta sola o di sabato.',
      phone: mobile('3485550555', 'REJECTED'),
      profileImage: portrait('rita'),
      taxCode: 'MRTRTI90D45F205B',
      // Codes that begin with this letter are refused.
      vatCode: 'X6554430961',
      verificationStatus: 'INVALID_DATA',
      verificationCounters: { fiscalIdentifier: 1, phone: 0 },
    },
    {
      ...verified,
      id: 108,
      userId: 8,
      slug: 'galli-elettricista',
      name: 'Galli Impianti Elettrici',
      activityYears: 9,
      description: 'Impianti civili, quadri elettrici e piccoli interventi, sempre con certificazione.',
      phone: mobile('3386677889', 'VERIFIED'),
      profileImage: portrait('ivo'),
      galleryImages: gallery('ivo', 2),
      taxCode: 'GLLVIO78M20F205T',
      vatCode: '05544330961',
    },
    {
      ...verified,
      id: 109,
      userId: 9,
      slug: 'marini-giardini',
      name: 'Marini Giardini',
      activityYears: 2,
      locality: bergamo,
      phone: mobile('3397788990', 'VERIFIED'),
      taxCode: 'MRNZNE92P15A794U',
      vatCode: '04433220168',
    },
    {
      ...verified,
      id: 110,
      userId: 10,
      slug: 'studio-costa',
      name: 'Studio Costa',
      activityType: 'PRIVATE',
      activityYears: 11,
      companyGroup: 'Demo',
      description: 'Psicologa e psicoterapeuta. Ricevo a Milano, anche la sera, e in videochiamata.',
      phone: mobile('3491122330', 'VERIFIED'),
      profileImage: portrait('flavia'),
      taxCode: 'CSTFLV82E55F205D',
      vatCode: '06655440963',
    },
    {
      ...verified,
      id: 111,
      userId: 11,
      slug: 'bice-imbianca',
      name: 'Bice Imbianca',
      activityYears: 5,
      description: 'Tinteggiature d’interni, decorazioni e carta da parati, con consulenza sui colori.',
      phone: mobile('3401122334', 'VERIFIED'),
      profileImage: portrait('bice'),
      galleryImages: gallery('bice', 4),
      taxCode: 'LMBBRC88L41F205Q',
      vatCode: '08877660960',
      directContactTrial: { status: 'ACTIVE', amountOfAvailableFreeQuotes: 2, totalAmountOfFreeQuotes: 3 },
    },
    {
      ...verified,
      id: 141,
      userId: 41,
      slug: 'idraulica-verdi',
      name: 'Idraulica Verdi',
      activityYears: 22,
      description: 'Ditta di famiglia, tre squadre sempre disponibili a Milano e in Brianza.',
      phone: mobile('3355544331', 'VERIFIED'),
      profileImage: portrait('verdi'),
      galleryImages: gallery('verdi', 3),
      topPro: [{ type: 'YEAR', year: lastYear - 1 }],
    },
    {
      id: 142,
      userId: 42,
      slug: 'pulizie-brillanti',
      name: 'Pulizie Brillanti',
      phone: mobile('3355544332', 'VERIFIED'),
      verificationStatus: 'PENDING',
    },
    {
      id: 143,
      userId: 43,
      slug: 'casa-viva',
      name: 'Casa Viva Ristrutturazioni',
      activityYears: 8,
      description: 'Bagni, cucine e appartamenti chiavi in mano, con un solo referente per tutti i lavori.',
      locality: monza,
      phone: mobile('3355544335', 'VERIFIED'),
      galleryImages: gallery('casa-viva', 5),
    },
    {
      id: 144,
      userId: 44,
      slug: 'termo-lago',
      name: 'Termo Lago',
      activityYears: 1,
      locality: bergamo,
      phone: mobile('3355544336', 'VERIFIED'),
    },
    {
      id: 145,
      userId: 45,
      slug: 'idro-brianza',
      name: 'Idro Brianza',
      description: 'Pronto intervento in un’ora in tutta la Brianza, sette giorni su sette.',
      locality: monza,
      phone: mobile('3355544337', 'VERIFIED'),
      profileImage: portrait('idro-brianza'),
    },
  ];
  // `createMerchant` takes one parameter, so the index that `map` adds has no effect.
  return profiles.map(createMerchant);
}
