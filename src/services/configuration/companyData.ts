/** The company's own data, which some texts name. These are samples to be replaced before a release. */
export const companyData = {
  emailDomain: 'tarvelino.it',
  registeredOffice: 'Via Esempio 1, 20100 Milano',
  safetyEmail: 'sicurezza@tarvelino.it',
  salesPhone: '02 0000 0000',
  vatNumber: '00000000000',
  website: 'https://www.tarvelino.it',
} as const;
