import { PageLoader } from '../look/PageLoader';

/** Only waits until the page is built. */
export const AutologinComponent = PageLoader;
