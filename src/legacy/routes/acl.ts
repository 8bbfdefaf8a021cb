/*
 * Answers by role whether a screen may be seen, from a table keyed by route keys. `AclRoleHoC`
 * asks with the role in the store and redirects on a no.
 */
import type { Role } from '../model/roles';

const merchantsOnly: readonly Role[] = ['MERCHANT'];

/** Who may see a screen. One that isn't named here is open to every role. */
export const acl: Readonly<Record<string, readonly Role[]>> = {
  'DASHBOARD.SETTINGS.CREDITS.BALANCE_ENTRIES': merchantsOnly,
  'DASHBOARD.SETTINGS.CREDITS.CARDS_AND_PAYMENTS': merchantsOnly,
  'DASHBOARD.SETTINGS.MARKETPLACE.ACTIVITY_ADDRESS': merchantsOnly,
  'DASHBOARD.SETTINGS.MARKETPLACE.LOCATION': merchantsOnly,
  'DASHBOARD.SETTINGS.MARKETPLACE.SERVICES': merchantsOnly,
  'DASHBOARD.SETTINGS.PROFILE.COMPANY': merchantsOnly,
  'DASHBOARD.SETTINGS.PROFILE.DESCRIPTION': merchantsOnly,
  'DASHBOARD.SETTINGS.PROFILE.IMAGES': merchantsOnly,
  'DASHBOARD.SETTINGS.PROFILE.REVIEWS': merchantsOnly,
  'DASHBOARD.SETTINGS.PROFILE.SOCIAL_AND_WEB': merchantsOnly,
};

export const hasAccess = (role: Role | '', routeKey: string): boolean => {
  // A key restricts a screen only if spelled exactly as callers pass it, since a failed lookup
  // admits everyone, even the empty role.
  const allowed = acl[routeKey];
  return !allowed || allowed.some((other) => other === role);
};
