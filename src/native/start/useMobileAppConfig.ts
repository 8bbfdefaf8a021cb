import { useEffect } from 'react';
import { countrySelector } from '@/legacy/api/configSelectors';
import { storedConfigCodec } from '@/legacy/api/resources/configs';
import { throwFatalError } from '@/legacy/model/fatalErrors';
import { CONFIG_GOT } from '@/legacy/model/slices/config';
import { getStorage } from '@/legacy/model/storage/getStorage';
import { useDispatch, useSelector } from '@/legacy/model/storeBindings';
import { isRight } from '@/services/codecs/either';
import { isMap } from '@/services/collections/immutable';
import { noop } from '@/services/primitives/noop';
import { keys } from '@/services/storage/keys';
import { setNativeAppLoading } from '../listeners/setNativeAppLoading';
import { getConfig } from './getConfig';

const selectCountry = countrySelector();

/** Another version of the app may have stored less than the screens of this one need. */
const isUsable = (cached: unknown, country: string | undefined): boolean =>
  isMap(cached) && cached.getIn(['i18n', 'country']) === country && isRight(storedConfigCodec.decode(cached.toJS()));

/** Keeps the remote configuration in the store once it is `wanted`: that of last time at once, then the fresh one. */
export const useMobileAppConfig = ({ wanted }: { wanted: boolean }): void => {
  const dispatch = useDispatch();
  const country = useSelector(selectCountry);

  useEffect(() => {
    if (!wanted) return;
    let isLatest = true;

    const load = async () => {
      const storage = await getStorage();
      const cached = await storage.getItem(keys.MOBILE_APP_CONFIG).catch(noop);
      if (!isLatest) return;
      dispatch(isUsable(cached, country) ? { type: CONFIG_GOT, payload: cached } : setNativeAppLoading(true));

      const { ok, payload } = await dispatch(getConfig());
      if (!ok) throw new Error('The configuration is missing.');
      // A device that stores nothing only starts more slowly next time.
      if (isLatest) await storage.setItem(keys.MOBILE_APP_CONFIG, payload).catch(noop);
    };
    load().catch(() => {
      if (isLatest) dispatch(throwFatalError());
    });

    return () => {
      isLatest = false;
    };
  }, [country, dispatch, wanted]);
};
