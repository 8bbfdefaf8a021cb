import { noop } from '@/services/primitives/noop';
import { keys } from '@/services/storage/keys';
import { resetRoleTag, setRoleTag } from '../crash-reporting/scopeTags';
import { createThunk } from './createThunk';
import { isMeImpersonated, meSelector } from './meSelector';
import { roleSelector } from './roleSelector';
import { type Role, roles } from './roles';
import { ROLE_SET } from './slices/role';
import { getStorage } from './storage/getStorage';

/** Lets the user act in a role, also after the next start. The empty role is that of somebody who turns out to be a guest. */
export const setRole = createThunk((role: Role | '') => async ({ dispatch, getState }) => {
  const storage = await getStorage();
  // A device that stores nothing must not keep a merchant from the merchant's screens.
  await storage.setItem(keys.ROLE, role).catch(noop);
  if (role) setRoleTag(isMeImpersonated(meSelector()(getState())) ? roles.BACKOFFICE_OPERATOR : role);
  else resetRoleTag();
  await dispatch({ type: ROLE_SET, payload: { role } });
})({ name: ROLE_SET });

/** From merchant to customer, and from anything else to merchant. */
export const switchRole = createThunk(
  () =>
    ({ dispatch, getState }) =>
      dispatch(setRole(roleSelector()(getState()) === roles.MERCHANT ? roles.CUSTOMER : roles.MERCHANT)),
)();
