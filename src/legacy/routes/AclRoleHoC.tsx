import type { ComponentType } from 'react';
import { useSelector } from '../model/storeBindings';
import { hasAccess } from './acl';
import { getPath, type RouteKey } from './getPath';
import { Redirect } from './router';

/** Sends a user whose role may not see the screen to another one. */
export const AclRoleHoC =
  <Props extends object>(Screen: ComponentType<Props>) =>
  (routeKey: RouteKey, fallbackKey: RouteKey) => {
    const AclRole = (props: Props) => {
      const role = useSelector((state) => state.get('role'));
      return hasAccess(role, routeKey) ? <Screen {...props} /> : <Redirect to={getPath(fallbackKey)} />;
    };
    return AclRole;
  };
