/*
 * Tells which roles a user has and which one to act in, from the user's role list or from a
 * location. Where both roles are possible, MERCHANT comes first.
 */
import { getPath } from '../../routes/getPath';
import { type Role, roles } from '../roles';

/** The user who is logged in. */
type HasRoles = { get(name: 'roles'): { includes(role: Role): boolean } };

export const checkMyRole = ({ me, role }: { me: HasRoles; role: Role }): boolean => me.get('roles').includes(role);

export const canMeBeCustomer = (me: HasRoles): boolean => checkMyRole({ me, role: roles.CUSTOMER });
export const canMeBeMerchant = (me: HasRoles): boolean => checkMyRole({ me, role: roles.MERCHANT });
export const canMeBeCustomerAndMerchant = (me: HasRoles): boolean => canMeBeCustomer(me) && canMeBeMerchant(me);

/**
 * A user with neither role gets CUSTOMER too, so the result is not proof of having it.
 */
export const getMyDefaultRole = (me: HasRoles): Role => (canMeBeMerchant(me) ? roles.MERCHANT : roles.CUSTOMER);

/**
 * Signing up counts as a merchant's path. The paths are worked out once, when the module loads.
 */
const merchantPaths = [getPath('SIGNUP'), getPath('DASHBOARD.MERCHANT')];
const customerPath = getPath('DASHBOARD.CUSTOMER');

/** In which role a link wants the user to act. */
export const guessMyRoleFromLocation = ({ location, me }: { location: string; me: HasRoles }): Role => {
  // Matching on a substring lets full URLs and bare paths both work. The user's roles are not
  // consulted unless no path matches.
  if (merchantPaths.some((path) => location.includes(path))) return roles.MERCHANT;
  return location.includes(customerPath) ? roles.CUSTOMER : getMyDefaultRole(me);
};
