/** "PERSONAL" is the server's word for a freelancer or a company. */
export const activityTypes = { COMPANY: 'PERSONAL', PRIVATE: 'PRIVATE' } as const;

export type ActivityType = (typeof activityTypes)[keyof typeof activityTypes];

export const ACTIVITY_YEARS_MIN = 1;
export const ACTIVITY_YEARS_MAX = 999;

/** How insistently a merchant is asked to verify. */
export const merchantVerificationModes = { ALERT: 'ALERT', LIGHT: 'LIGHT' } as const;

export const merchantVerificationProcessStatuses = {
  INVALID_DATA: 'INVALID_DATA',
  MISSING_INFO: 'MISSING_INFO',
  PENDING: 'PENDING',
  VERIFIED: 'VERIFIED',
  WAITING_FOR_INFO: 'WAITING_FOR_INFO',
} as const;

export type MerchantVerificationProcessStatus = keyof typeof merchantVerificationProcessStatuses;

/** The radius of a working area in kilometres. */
export const workingDistances = {
  KM_5: '5',
  KM_10: '10',
  KM_20: '20',
  KM_50: '50',
  KM_100: '100',
  KM_200: '200',
  KM_300: '300',
  KM_UNLIMITED: 'unlimited',
} as const;

/** What a single service may be limited to. */
// biome-ignore format: a ruler reads best in one piece
export const extendedWorkingDistances = [
  '1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '15', '20', '25', '30', '35', '40', '45', '50',
  '60', '70', '80', '90', '100', '150', '200', '250', '300', 'unlimited',
] as const;

export type ExtendedWorkingDistance = (typeof extendedWorkingDistances)[number];
