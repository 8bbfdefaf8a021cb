import type { UnknownAction } from 'redux';
import { AUTH_LOGIN, AUTH_LOGOUT } from '@/legacy/model/sessionActions';
import { List } from '@/services/collections/immutable';
import { combineReducers } from '@/services/primitives/combineReducers';

/** A login is complete, and everything that it stores is in place. */
export const login = () => ({ type: AUTH_LOGIN });

/** The user has left. The other packages drop what they know on it. */
export const logout = () => ({ type: AUTH_LOGOUT });

/** The ids of what the package is doing, one for each run. */
const actions = (running: List<string> = List(), { payload, type }: UnknownAction): List<string> => {
  if (type === 'auth:ACTION_STARTED') return running.push(payload as string);
  return type === 'auth:ACTION_ENDED' && running.includes(payload as string)
    ? running.filter((actionUuid) => actionUuid !== payload)
    : running;
};

/** The package's part of the store. */
export const domainAppReducer = combineReducers({ actions });
