import { useEffect } from 'react';
import { setOnboarding } from '@/legacy/api/revokeAuth';
import { meSelector } from '@/legacy/model/meSelector';
import { useStore } from '@/legacy/model/storeBindings';
import { getMe } from '@/legacy/model/thunks/me';
import { noop } from '@/services/primitives/noop';

/** Leads somebody who is logged in after all out of the guest's screens and into their own. */
export function MemberEntrance() {
  const store = useStore();
  useEffect(() => {
    const enter = async () => {
      // The server may not have answered at the start.
      if (!meSelector()(store.getState())) await store.dispatch(getMe()).catch(noop);
      store.dispatch(setOnboarding(false));
    };
    enter();
  }, [store]);
  return null;
}
