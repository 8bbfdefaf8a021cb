/*
 * Loads, creates, changes and deletes the user through API calls and records each success in the
 * store. Every thunk hands back the API's response, so a refused call reaches the caller as a
 * value whose `ok` is false. Loading does more than the rest: it also settles the role in which
 * the user acts and tells crash reporting and tracking who the user is.
 */
import { keys } from '@/services/storage/keys';
import type { ApiPayload } from '../../api/ApiAction';
import { setSentryUserContext } from '../../crash-reporting/scopeTags';
import { setUserProperty, trackingUserProperties } from '../../tracking/userProperties';
import { createThunk } from '../createThunk';
import { roleSelector } from '../roleSelector';
import type { Role } from '../roles';
import { setRole } from '../setRole';
import {
  ME_CREATED,
  ME_DELETED,
  ME_DELETION_REQUEST_SENT,
  ME_GOT,
  ME_UPDATED,
  ME_UPDATED_OPTIMISTIC,
} from '../slices/meActions';
import { getStorage } from '../storage/getStorage';
import { changeOptimistically } from './changeOptimistically';
import { checkMyRole, getMyDefaultRole } from './myRoles';

type Me = ApiPayload<'me', 'GET'>;

/** The role of last time, if the user still has it. */
const readRole = async (me: Me): Promise<Role> => {
  // The cast checks nothing; `checkMyRole` on the next line does. A stored 'MERCHANT' is dropped
  // for a user whose roles are just ['CUSTOMER'], and the default role takes its place.
  const role = (await (await getStorage()).getItem(keys.ROLE)) as Role | undefined;
  return role && checkMyRole({ me, role }) ? role : getMyDefaultRole(me);
};

/** Loads the user who is logged in, and lets them act in one of their roles. */
export const getMe = createThunk(() => async ({ dispatch, getState }) => {
  const response = await dispatch({ API: { route: { domain: 'me', name: 'GET' } } });
  const me = response.payload;
  // An answer without a user counts as nothing to store, even when `ok` is true.
  if (!response.ok || !me) return response;

  await dispatch({ type: ME_GOT, payload: me });
  const role = await readRole(me);
  // A role that is already current is not set again, which spares the side effects of `setRole`,
  // such as the crash-reporting tag.
  if (roleSelector()(getState()) !== role) await dispatch(setRole(role));
  setSentryUserContext({ email: me.get('email'), id: me.get('uuid') });
  setUserProperty({ property: trackingUserProperties.USER_ID, value: me.get('id') });
  return response;
})({ name: ME_GOT, observable: true });

/** Signs a merchant up. The answer's status 202 says that the e-mail address is still to be confirmed. */
export const createMe = createThunk((me: unknown) => async ({ dispatch }) => {
  const response = await dispatch({ API: { auth: false, body: me, route: { domain: 'me', name: 'CREATE' } } });
  // The payload holds the data that was sent, not the server's answer.
  if (response.ok) await dispatch({ type: ME_CREATED, payload: { me } });
  return response;
})({ name: ME_CREATED });

/**
 * The updates show in the store before the server answers, and a refusal takes them back.
 * `ME_UPDATED` therefore needs no payload: by then the fields are already in place.
 */
export const updateMe = createThunk(({ updates }: { updates: unknown }) => async (store) => {
  const response = await changeOptimistically(
    store,
    { type: ME_UPDATED_OPTIMISTIC, payload: { updates } },
    { API: { body: updates, route: { domain: 'me', name: 'UPDATE' } } },
  );
  if (response.ok) await store.dispatch({ type: ME_UPDATED });
  return response;
})({ name: ME_UPDATED });

export const deleteMe = createThunk(() => async ({ dispatch }) => {
  const response = await dispatch({ API: { route: { domain: 'me', name: 'DELETE' } } });
  // Deletion is not optimistic: the user stays in the store until the server has agreed.
  if (response.ok) await dispatch({ type: ME_DELETED });
  return response;
})({ name: ME_DELETED });

/** Asks the marketplace to delete the user. */
export const sendDeletionRequest = createThunk((body: unknown) => async ({ dispatch }) => {
  const response = await dispatch({ API: { body, route: { domain: 'me', name: 'SEND_DELETION_REQUEST' } } });
  if (response.ok) await dispatch({ type: ME_DELETION_REQUEST_SENT, payload: { body } });
  return response;
})({ name: ME_DELETION_REQUEST_SENT });
