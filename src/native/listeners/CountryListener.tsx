/*
 * Chooses a country at the start, puts it in the store, and holds back the children until the
 * preparations for it are over. The first effect only dispatches the choice; the second reacts to
 * the store's country, wherever the change came from. Children show while the store's country
 * equals the one that is ready, and are keyed by it.
 */
import { Fragment, type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { locale } from '@/device/locale';
import { countrySelector } from '@/legacy/api/configSelectors';
import { COUNTRIES, DEFAULT_COUNTRY } from '@/legacy/constants/countries';
import { setCountryTag } from '@/legacy/crash-reporting/scopeTags';
import { getStorage } from '@/legacy/model/storage/getStorage';
import { useDispatch, useSelector } from '@/legacy/model/storeBindings';
import { setCountry } from '@/legacy/shell/setCountry';
import { noop } from '@/services/primitives/noop';
import { keys } from '@/services/storage/keys';
import { setNativeAppLoading } from './setNativeAppLoading';

const selectCountry = countrySelector();

const readCountry = async (): Promise<unknown> => (await getStorage()).getItem(keys.COUNTRY);

/** A device that stores nothing asks its owner's settings again next time. */
const storeCountry = async (country: string): Promise<void> => {
  const storage = await getStorage();
  await storage.setItem(keys.COUNTRY, country).catch(noop);
};

/** The country of last time, else the device's own if the app serves it. */
const chooseCountry = async (): Promise<string> => {
  const stored = await readCountry().catch(noop);
  if (stored) return String(stored);
  // A device without a country gives an empty text, which is no key of the served countries and so
  // leads to the default.
  const own = locale.country() ?? '';
  const isServed = Object.hasOwn(COUNTRIES, own);
  const country = isServed ? own : DEFAULT_COUNTRY;
  if (!isServed) setCountryTag(country);
  await storeCountry(country);
  return country;
};

/** Shows its children once the country is known. In another country they start again from nothing. */
export function CountryListener({ children }: PropsWithChildren) {
  const dispatch = useDispatch();
  const country = useSelector(selectCountry);
  const previous = useRef<string>(undefined);
  const [ready, setReady] = useState<string>();

  useEffect(() => {
    chooseCountry().then((chosen) => dispatch(setCountry(chosen)));
  }, [dispatch]);

  useEffect(() => {
    if (!country) return;
    let isLatest = true;
    const prepare = async () => {
      // The first country is no change: `chooseCountry` has already seen to its storage.
      const isChange = previous.current !== undefined && previous.current !== country;
      previous.current = country;
      if (isChange) {
        setCountryTag(country);
        await storeCountry(country);
      }
      // The country may have changed again during the write. The effect's cleanup has then cleared
      // the flag, and the newer run decides what is ready.
      if (!isLatest) return;
      setReady(country);
      dispatch(setNativeAppLoading(true));
    };
    prepare();
    return () => {
      isLatest = false;
    };
  }, [country, dispatch]);

  // Right after a change the two differ, so the old children go at once instead of running on with
  // the new country.
  return country && country === ready ? <Fragment key={country}>{children}</Fragment> : null;
}
