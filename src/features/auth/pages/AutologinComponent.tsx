import { PageLoader } from '../look/PageLoader';
import { useAutologinRedirect } from './useAutologinRedirect';

/** Logs in whoever opens the link of an e-mail, without asking for anything. */
export const AutologinComponent = () => {
  const frame = useAutologinRedirect();
  return <PageLoader>{frame}</PageLoader>;
};
