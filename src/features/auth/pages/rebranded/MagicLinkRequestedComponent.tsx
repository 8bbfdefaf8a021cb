import { Empty } from '@/services/view-helpers/Empty';

/** Draws nothing until the page is built. */
export const MagicLinkRequestedComponent = Empty;
