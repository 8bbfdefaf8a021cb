/*
 * Draws nothing and ties a block on the router's history to a flag in the store.
 */
import { useEffect } from 'react';
import { useSelector } from '@/legacy/model/storeBindings';
import { actionsSelector } from '@/legacy/shell/selectors';
import { useHistory } from '@/services/router/router';

const selectIsBuying = actionsSelector(['TRANSACTION_CREATED']);

/** Nobody leaves while a purchase of credits is being recorded. */
export function NavigationGuardian() {
  const history = useHistory();
  const isBuying = useSelector(selectIsBuying);
  // `block` returns what lifts the block, and React calls it as the cleanup when the flag falls or
  // the component goes.
  useEffect(() => (isBuying ? history.block(false) : undefined), [history, isBuying]);
  return null;
}
