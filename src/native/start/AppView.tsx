import { useEffect, useState } from 'react';
import { KelvoraProvider } from '@/design/kelvora-ui/KelvoraProvider';
import { UIToolkitProvider } from '@/design/ui-toolkit/UIToolkitProvider';
import { AuthProvider } from '@/features/auth';
import { LocalizationProvider } from '@/legacy/i18n/LocalizationProvider';
import { useDispatch, useSelector } from '@/legacy/model/storeBindings';
import { getMe } from '@/legacy/model/thunks/me';
import { grantedSelector, onboardingSelector } from '@/legacy/shell/selectors';
import type { Country } from '@/services/localization/countries';
import { noop } from '@/services/primitives/noop';
import { MaintenanceScreen } from '../forced-exit/MaintenanceScreen';
import { RedirectScreen } from '../forced-exit/RedirectScreen';
import { DeepLinkManager } from '../links/DeepLinkManager';
import { setNativeAppLoading } from '../listeners/setNativeAppLoading';
import { InitialRoutesTree } from '../trees/InitialRoutesTree';
import { RoleRoutes } from '../trees/RoleRoutes';

type Props = {
  /** For the rest of this component's life; another country needs a new one. */
  country: Country;
  isInMaintenance: boolean;
  isRedirected: boolean;
};

const selectGranted = grantedSelector();
const selectOnboarding = onboardingSelector();

/** Loads the user who is logged in, if there is one. Done when there is nothing more to wait for. */
const useFirstMe = (): boolean => {
  const dispatch = useDispatch();
  const [isGranted] = useState(useSelector(selectGranted));
  const [isDone, setIsDone] = useState(!isGranted);
  useEffect(() => {
    if (!isGranted) return;
    dispatch(getMe())
      .catch(noop)
      .then(() => setIsDone(true));
  }, [dispatch, isGranted]);
  return isDone;
};

/** The app proper: one tree of screens, mounted anew for every link that is opened. */
const Screens = ({ isInMaintenance, isRedirected }: Omit<Props, 'country'>) => {
  const dispatch = useDispatch();
  const isOnboarding = useSelector(selectOnboarding);
  const isMeSettled = useFirstMe();
  const [isOpeningLink, setIsOpeningLink] = useState(true);

  useEffect(() => {
    // Whatever opens the link raises it too, but a link may come just when the one before it lowers it.
    dispatch(setNativeAppLoading(isOpeningLink));
  }, [dispatch, isOpeningLink]);

  const chooseTree = () => {
    if (isRedirected) return <RedirectScreen />;
    if (isInMaintenance) return <MaintenanceScreen />;
    return isOnboarding ? <InitialRoutesTree /> : <RoleRoutes />;
  };
  return (
    <>
      {isMeSettled && <DeepLinkManager onOpening={setIsOpeningLink} />}
      {!isOpeningLink && chooseTree()}
    </>
  );
};

export function AppView({ country, ...screens }: Props) {
  return (
    <LocalizationProvider initialCountry={country}>
      <AuthProvider country={country}>
        <KelvoraProvider country={country}>
          <UIToolkitProvider country={country}>
            <Screens {...screens} />
          </UIToolkitProvider>
        </KelvoraProvider>
      </AuthProvider>
    </LocalizationProvider>
  );
}
