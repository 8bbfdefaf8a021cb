import { type Fake, operation, settable } from '../../testing/fakes';
import type { Links } from './types';

/** `answered` says which addresses an app of the device opens. */
export const linksFake = settable(() => ({ answered: (_url: string): boolean => true }));

export const links: Fake<Links> = {
  canOpen: operation(async (url: string) => linksFake.answered(url)),
  open: operation(async (_url: string) => undefined),
};
