/**
 * Names the roles; keys and values must stay equal for `Role`.
 */
export const roles = {
  BACKOFFICE_OPERATOR: 'BACKOFFICE_OPERATOR',
  CUSTOMER: 'CUSTOMER',
  MERCHANT: 'MERCHANT',
} as const;

export type Role = keyof typeof roles;
