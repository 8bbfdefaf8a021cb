import { entitiesSelector } from './entitiesSelector';
import type { RootState } from './RootState';
import { roles } from './roles';
import type { Me } from './slices/meRecord';

/** Null while no user is loaded. */
export const meSelector =
  () =>
  (state: RootState): Me | null =>
    entitiesSelector(state).get('me');

/** Whether a back-office operator acts as this user. */
export const isMeImpersonated = (me: Me | null | undefined): boolean => Boolean(me?.get('impersonated'));

/** These two take the role, not the user. */
export const isMeCustomer = (role: unknown): boolean => role === roles.CUSTOMER;
export const isMeMerchant = (role: unknown): boolean => role === roles.MERCHANT;
