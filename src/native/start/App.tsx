/*
 * Takes the app from launch to its first screen in stages. LoggedInHoC checks for a stored login,
 * then Bootstrap settles the experiments and reads the two flags that force users out; the
 * configuration is loaded only if neither applies. Until there is enough to decide on, nothing is
 * rendered. The loader and Bootstrap meet in the store, through the configuration, the fatal error
 * and the loading flag.
 */
import { useEffect, useState } from 'react';
import { countrySelector } from '@/legacy/api/configSelectors';
import { bootstrapExperiments } from '@/legacy/experiments/bootstrapExperiments';
import { errorContexts, errorTypes } from '@/legacy/model/errorVocabulary';
import { clientIdSelector } from '@/legacy/model/selectors/staticPages';
import { useDispatch, useSelector } from '@/legacy/model/storeBindings';
import { appConfigSelector, loadingSelector } from '@/legacy/shell/selectors';
import { useFeatureFlag } from '@/legacy/shell/useFeatureFlag';
import { bootstrapDataLayer } from '@/legacy/tracking/userProperties';
import { noop } from '@/services/primitives/noop';
import { setNativeAppLoading } from '../listeners/setNativeAppLoading';
import { AppView } from './AppView';
import { BreakingScreen } from './BreakingScreen';
import { FatalErrorScreen } from './FatalErrorScreen';
import { isVersionBreaking } from './isVersionBreaking';
import { LoggedInHoC } from './LoggedInHoC';
import { useMobileAppConfig } from './useMobileAppConfig';

const selectAppConfig = appConfigSelector();
const selectClientId = clientIdSelector();
const selectCountry = countrySelector();
const selectLoading = loadingSelector();

const useExperiments = (): boolean => {
  const [areSettled, setAreSettled] = useState(false);
  useEffect(() => {
    // Without them every experiment is off.
    bootstrapExperiments({ initialURL: '' })
      .catch(noop)
      .then(() => setAreSettled(true));
  }, []);
  return areSettled;
};

/** Gets everything that the first screen stands on, and decides whether there can be one. */
const Bootstrap = () => {
  const dispatch = useDispatch();
  const appConfig = useSelector(selectAppConfig);
  const clientId = useSelector(selectClientId);
  const country = useSelector(selectCountry);
  const hasFailed = useSelector((state) => state.get('errors').get(errorContexts.APP) === errorTypes.FATAL);
  const isLoading = useSelector((state) => selectLoading(state).get('nativeApp'));

  const areExperimentsSettled = useExperiments();
  const isServedHere = country === 'IT';
  // The hook stands to the left of && so that it runs on every render. With the country test first
  // it would be skipped outside IT, and the order of hooks would change with the country.
  const isInMaintenance = useFeatureFlag('maintenance-screen-it') && isServedHere;
  const isRedirected = useFeatureFlag('redirect-qv-native-app-users-to-zq-native-app-it') && isServedHere;
  const isForcedOut = isInMaintenance || isRedirected;
  // Waits for the experiments, so that the flags above are settled before a request is made.
  useMobileAppConfig({ wanted: areExperimentsSettled && !isForcedOut });

  useEffect(() => {
    bootstrapDataLayer({ clientId: clientId ?? '' }).catch(noop);
  }, [clientId]);

  const isTooOld = appConfig !== undefined && isVersionBreaking(appConfig.get('minSupportedVersion'));
  // These two screens open no links, so whatever raises the modal over them has to see it fall again.
  const isAtItsEnd = areExperimentsSettled && (hasFailed || isTooOld);
  useEffect(() => {
    if (isAtItsEnd && isLoading) dispatch(setNativeAppLoading(false));
  }, [dispatch, isAtItsEnd, isLoading]);

  if (!areExperimentsSettled) return null;
  if (hasFailed) return <FatalErrorScreen />;
  // An app that is forced out never asks for the configuration, so it must get past this line
  // without one.
  if (!appConfig && !isForcedOut) return null;
  if (appConfig && isTooOld) return <BreakingScreen config={appConfig} />;
  // A new key makes React discard the view with its state and mount another when the country
  // changes.
  return country ? (
    <AppView key={country} country={country} isInMaintenance={isInMaintenance} isRedirected={isRedirected} />
  ) : null;
};
// Has to be set before the next statement, since LoggedInHoC reads the name when it is called.
Bootstrap.displayName = 'App';

export const App = LoggedInHoC(Bootstrap);
