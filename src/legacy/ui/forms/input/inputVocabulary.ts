/*
 * Collects fixed values for inputs and boxes: the words for capitalisation and autofill, and the
 * shadows built from theme colours. The objects are constant, and the types beside them are
 * derived from their values, so a new entry widens its type by itself.
 */
import { colors } from '../../theme/colors';

/**
 * `InputView` starts from `SENTENCES` and goes to `NONE` for a revealed password.
 */
export const autoCapitalize = {
  CHARACTERS: 'characters',
  NONE: 'none',
  SENTENCES: 'sentences',
  WORDS: 'words',
} as const;

/**
 * The union of the values, not of the keys: `'none'`, not `'NONE'`.
 */
export type AutoCapitalize = (typeof autoCapitalize)[keyof typeof autoCapitalize];

/** What the device may fill in by itself. */
export const autoComplete = {
  BILL_TO: 'billing organization',
  CITY: 'billing address-level2',
  COUNTRY: 'billing country-name',
  CREDIT_CARD_CVC: 'cc-csc',
  CREDIT_CARD_EXPIRE_DATE: 'cc-exp',
  CREDIT_CARD_NAME: 'cc-name',
  CREDIT_CARD_NUMBER: 'cc-number',
  CURRENT_PASSWORD: 'current-password',
  EMAIL: 'username email',
  FIRST_NAME: 'given-name',
  LAST_NAME: 'family-name',
  NEW_PASSWORD: 'new-password',
  OFF: 'off',
  ON: 'on',
  ORGANIZATION: 'organization',
  PROVINCE: 'billing address-level1',
  STREET_ADDRESS: 'billing street-address',
  TEL: 'tel-local',
  URL: 'url',
} as const;

/**
 * Also made of the values, so `'tel-local'` fits and `'TEL'` doesn't.
 */
export type AutoComplete = (typeof autoComplete)[keyof typeof autoComplete];

/**
 * One dark blue at a varying opacity: `shade(0.08)` gives `rgba(39, 73, 100, 0.08)`.
 */
const shade = (opacity: number) => `rgba(39, 73, 100, ${opacity})`;

/** Rings, insets and heights, from `z0` on the surface to `z5`. */
export const boxShadows = {
  inset: `inset 0 -2px 0 0 ${shade(0.08)}`,
  insetAutofill: `inset 0 0 0 1000px ${colors.white}`,
  insetDisabled: `inset 0 0 0 1000px ${colors.blue100}`,
  z0: `0 0 0 1px ${colors.blue100}`,
  z1: `0 1px 2px ${shade(0.08)}, 0 1px 4px ${shade(0.08)}, 0 0 2px 0 ${shade(0.1)}`,
  z1Hover: `0 1px 5px 0 ${shade(0.14)}, 0 3px 1px -2px ${shade(0.12)}, 0 2px 3px 0 ${shade(0.1)}`,
  z2: `0 2px 5px ${shade(0.08)}, 0 5px 15px ${shade(0.08)}, 0 0 2px 0 ${shade(0.1)}`,
  z3: `0 5px 10px ${shade(0.08)}, 0 15px 35px ${shade(0.08)}, 0 0 2px 0 ${shade(0.1)}`,
  z4: `0 10px 20px ${shade(0.08)}, 0 20px 40px ${shade(0.08)}, 0 0 2px 0 ${shade(0.1)}`,
  z5: `0 18px 38px ${shade(0.08)}, 0 35px 65px ${shade(0.08)}, 0 0 2px 0 ${shade(0.1)}`,
} as const;
