import { useEffect, useEffectEvent, useRef } from 'react';
import { useAutologinFrame } from '@/legacy/api/AutologinFrameProvider';
import { useSelector, useStore } from '@/legacy/model/storeBindings';
import { initialURLSelector } from '@/legacy/shell/selectors';
import { opensScreen } from './addresses';
import { openLink } from './openLink';

const selectInitialURL = initialURLSelector();

type Props = {
  /** Told when an address begins to be handled, and when the screens may open what came of it. */
  onOpening: (isOpening: boolean) => void;
};

/**
 * Turns each recorded address into the path that the screens open, and settles whose screens they are. It begins with
 * whatever is there at the start, nothing included.
 */
export function DeepLinkManager({ onOpening }: Props) {
  const store = useStore();
  const url = useSelector(selectInitialURL);
  const [, authorize] = useAutologinFrame();
  const hasBegun = useRef(false);

  const open = useEffectEvent(async () => {
    onOpening(true);
    const isLatest = await openLink({ authorize, store, url });
    // A newer address has taken over, and tells when it is done.
    if (isLatest) onOpening(false);
  });

  useEffect(() => {
    const isStart = !hasBegun.current;
    hasBegun.current = true;
    if (isStart || opensScreen(url)) open();
  }, [url]);

  return null;
}
