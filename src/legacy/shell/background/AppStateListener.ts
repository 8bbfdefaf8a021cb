import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/device/app-state';
import type { AppStateName } from '@/device/app-state/types';
import { noop } from '@/services/primitives/noop';

type Props = {
  /** Called once, as soon as the app is in front. */
  onActiveFromMount?: () => void;
  /** Called whenever the user comes back to the app. */
  onActiveFromBackground?: () => void;
};

export function AppStateListener({ onActiveFromMount = noop, onActiveFromBackground = noop }: Props) {
  const reportMount = useEffectEvent(onActiveFromMount);
  const reportReturn = useEffectEvent(onActiveFromBackground);

  useEffect(() => {
    // On an iPhone "inactive" lies between the two, and also comes alone: under the system's own questions.
    let report: (() => void) | undefined = () => reportMount();
    const hear = (state: AppStateName) => {
      if (state === 'background') report ??= () => reportReturn();
      if (state !== 'active') return;
      report?.();
      report = undefined;
    };
    hear(appState.current());
    return appState.listen(hear);
  }, []);

  return null;
}
