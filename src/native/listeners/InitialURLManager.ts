import { useEffect } from 'react';
import { build } from '@/device/build';
import { incomingLinks } from '@/device/incoming-links';
import { pushService } from '@/device/push-service';
import { weAreInDevelopment } from '@/legacy/environment/environment';
import { setInitialURL } from '@/legacy/model/slices/initialURL';
import { useDispatch } from '@/legacy/model/storeBindings';
import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { opensScreen } from '../links/addresses';
import { setNativeAppLoading } from './setNativeAppLoading';

const reportMissingLaunchUrl = (error: unknown) =>
  captureSentryException({
    error,
    options: {
      extra: { error },
      fingerprint: [`Failed to get the initial URL due to [${error}]`],
      level: 'error',
      tags: { scope: 'url-manager' },
    },
  });

/** Records every address that should open a screen: that of the launch, later ones, and those of notifications. */
export function InitialURLManager() {
  const dispatch = useDispatch();

  useEffect(() => {
    // Without a pause between the two, no screen sees the one without the other.
    const record = (url: string) => {
      if (opensScreen(url)) dispatch(setNativeAppLoading(true));
      dispatch(setInitialURL(url));
    };
    incomingLinks.launchUrl().then((url) => dispatch(setInitialURL(url)), reportMissingLaunchUrl);
    pushService.start({
      appId: build.settings.PUSH_APP_ID,
      onOpen: (link) => link && record(link),
      verbose: weAreInDevelopment,
    });
    return incomingLinks.listen(record);
  }, [dispatch]);

  return null;
}
