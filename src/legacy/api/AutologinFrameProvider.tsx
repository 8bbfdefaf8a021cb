/*
 * Runs the frame hook once, in a provider, and hands its result to the screens below through a
 * context. Readers must be mounted under that provider.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { useAutologinFrame as useFrame } from '@/services/session/useAutologinFrame';
import { DEFAULT_COUNTRY } from '../constants/countries';
import { useSelector } from '../model/storeBindings';
import { countrySelector } from './configSelectors';

const AutologinFrameContext = createContext<ReturnType<typeof useFrame<'id_token code'>> | undefined>(undefined);

/** One hidden frame for all of the older screens. Whoever shows that something loads also draws it. */
export const AutologinFrameProvider = ({ children }: { children: ReactNode }) => {
  // The default stands in while the store has no country.
  const country = useSelector(countrySelector()) ?? DEFAULT_COUNTRY;
  const frame = useFrame({ country, responseType: 'id_token code', scope: 'openid+offline' });
  return <AutologinFrameContext value={frame}>{children}</AutologinFrameContext>;
};

export const useAutologinFrame = () => {
  // The context's default is undefined, which is how a missing provider shows; the error then
  // names it at once.
  const frame = useContext(AutologinFrameContext);
  if (frame) return frame;
  throw new Error('"useAutologinFrame" is bound to "AutologinFrameProvider". Did you mount it?');
};
