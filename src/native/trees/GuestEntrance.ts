/*
 * Renders nothing; mounting it turns onboarding on, and AppView then chooses InitialRoutesTree
 * over RoleRoutes.
 */
import { useEffect } from 'react';
import { setOnboarding } from '@/legacy/api/revokeAuth';
import { useDispatch } from '@/legacy/model/storeBindings';

/** Leads back to the guest's screens. */
export function GuestEntrance() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(setOnboarding(true));
  }, [dispatch]);
  return null;
}
