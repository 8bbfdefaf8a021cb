/*
 * Moves waiting paths from the store into the history of the router around it. While one waits the
 * children aren't drawn; each effect pushes its path and then clears it in the store, which lets
 * the children appear.
 */
import { type PropsWithChildren, useEffect } from 'react';
import type { PlainAction } from '@/legacy/model/Dispatch';
import type { RootState } from '@/legacy/model/RootState';
import { unsetDeepLink } from '@/legacy/model/slices/deepLink';
import { useDispatch, useSelector } from '@/legacy/model/storeBindings';
import { deepLinkSelector } from '@/legacy/shell/selectors';
import { useHistory } from '@/services/router/router';
import { isOpenAlready } from './isOpenAlready';

export type PendingPath = { clear: () => PlainAction; select: (state: RootState) => string | null };

const selectDeepLink = deepLinkSelector();
/**
 * Hooks can't be skipped, so a tree without a pending path still selects, and gets null.
 */
const selectNothing = () => null;

/** Opens, once each, the link and the path that wait for this tree, before any of its screens is drawn. */
export function PendingPaths({ children, pendingPath }: PropsWithChildren<{ pendingPath?: PendingPath }>) {
  const dispatch = useDispatch();
  const history = useHistory();
  const deepLink = useSelector(selectDeepLink);
  const redirectPath = useSelector(pendingPath?.select ?? selectNothing);

  useEffect(() => {
    if (!deepLink) return;
    // With `/dashboard/merchant/inbox` open, a link to `/dashboard/merchant` pushes nothing, but
    // it is cleared all the same, or the children would stay hidden.
    if (!isOpenAlready(deepLink, history.location.pathname)) history.push(deepLink);
    dispatch(unsetDeepLink());
  }, [deepLink, dispatch, history]);

  useEffect(() => {
    if (!redirectPath || !pendingPath) return;
    // This effect runs after the one above, so when both wait the redirect path ends on top.
    history.push(redirectPath);
    dispatch(pendingPath.clear());
  }, [dispatch, history, pendingPath, redirectPath]);

  return deepLink || redirectPath ? null : children;
}
