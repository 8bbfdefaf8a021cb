/*
 * Compares link targets with the route constants and trims at most one slash from the end of an
 * address.
 */
import { targets } from '../../routes/routeConstants';

export const isTargetBlank = (target?: string): boolean => target === targets.BLANK;
export const isTargetSelf = (target?: string): boolean => target === targets.SELF;

export const removeTrailingSlash = (url: string): string => {
  if (!url) throw new Error('Cannot remove trailing slashes from an undefined URL');
  return url.replace(/\/$/, '');
};
