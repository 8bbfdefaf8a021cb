import { noop } from '@/services/primitives/noop';
import { useDispatch } from '../../model/storeBindings';
import { trackTap } from '../../tracking/trackTap';

export type TrackedTap = {
  /** What the tap is about, such as "request". */
  objectType?: string;
  objectUUID?: string;
  /** Without it the tap isn't tracked. */
  trackableTapId?: string;
};

/** Gives the teller of taps. It holds nothing up, and nobody learns of its failure. */
export const useTapTracking = () => {
  const dispatch = useDispatch();
  return ({ objectType, objectUUID, trackableTapId }: TrackedTap, itemType: string): void => {
    if (!trackableTapId) return;
    dispatch(trackTap({ itemId: trackableTapId, itemType, objectType, objectUUID })).catch(noop);
  };
};
