import { useEffect } from 'react';
import { countrySelector } from '@/legacy/api/configSelectors';
import { throwFatalError } from '@/legacy/model/fatalErrors';
import { CONFIG_GOT } from '@/legacy/model/slices/config';
import { getStorage } from '@/legacy/model/storage/getStorage';
import { useDispatch, useSelector } from '@/legacy/model/storeBindings';
import { isMap } from '@/services/collections/immutable';
import { keys } from '@/services/storage/keys';
import { setNativeAppLoading } from '../listeners/setNativeAppLoading';
import { getConfig } from './getConfig';

const selectCountry = countrySelector();

/** Keeps the remote configuration in the store once it is `wanted`: that of last time at once, then the fresh one. */
export const useMobileAppConfig = ({ wanted }: { wanted: boolean }): void => {
  const dispatch = useDispatch();
  const country = useSelector(selectCountry);

  useEffect(() => {
    if (!wanted) return;
    let isLatest = true;

    const load = async () => {
      const storage = await getStorage();
      const cached = await storage.getItem(keys.MOBILE_APP_CONFIG);
      if (!isLatest) return;
      const isUsable = isMap(cached) && cached.getIn(['i18n', 'country']) === country;
      dispatch(isUsable ? { type: CONFIG_GOT, payload: cached } : setNativeAppLoading(true));

      const { ok, payload } = await dispatch(getConfig());
      if (!ok) throw new Error('The configuration is missing.');
      if (isLatest) await storage.setItem(keys.MOBILE_APP_CONFIG, payload);
    };
    load().catch(() => {
      if (isLatest) dispatch(throwFatalError());
    });

    return () => {
      isLatest = false;
    };
  }, [country, dispatch, wanted]);
};
