/*
 * Passes role, country and user on to the crash service. Resetting sets the role to GUEST and the
 * user to null; the country has no reset here.
 */
import { crashService } from '@/device/crash-service';

/** What every later crash report tells about the user. */

export const setRoleTag = (role: string): void => crashService.setTag('role', role);

export const resetRoleTag = (): void => setRoleTag('GUEST');

export const setCountryTag = (country: string): void => crashService.setTag('country', country);

export const setSentryUserContext = ({ email, id }: { email: string; id: string }): void =>
  crashService.setUser({ email, id });

export const unsetSentryUserContext = (): void => crashService.setUser(null);
