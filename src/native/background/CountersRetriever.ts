import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from '@/legacy/model/storeBindings';
import { getCounters } from '@/legacy/shell/background/getCounters';
import { actionsSelector } from '@/legacy/shell/selectors';
import { noop } from '@/services/primitives/noop';

const wait = 5000;

/** The operations after which something may be read, or wait to be read. */
const selectInterestingActionIsPending = actionsSelector([
  'CUSTOMER_PHONE_VERIFIED',
  'CUSTOMER_REQUEST_DELETED',
  'MERCHANT_DIRECT_REQUEST_DECLINED',
  'MERCHANT_QUOTE_ARCHIVIATION_TOGGLED',
  'MERCHANT_REQUEST_READ',
  'MERCHANT_TAG_GOT',
  'MERCHANT_TAG_UPDATED',
  'MERCHANT_TAGS_GOT',
  'MESSAGE_GOT',
  'MESSAGE_READ',
]);

/** Acts on the first call at once, and on all that follow closely once more when they have ceased. */
const debounceAtBothEdges = (act: () => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isCalledAgain = false;
  const end = () => {
    timer = undefined;
    if (isCalledAgain) act();
    isCalledAgain = false;
  };
  const call = () => {
    if (timer === undefined) act();
    else isCalledAgain = true;
    clearTimeout(timer);
    timer = setTimeout(end, wait);
  };
  return { call, cancel: () => clearTimeout(timer) };
};

/** Keeps the numbers of unread things fresh. */
export function CountersRetriever() {
  const dispatch = useDispatch();
  const interestingActionIsPending = useSelector(selectInterestingActionIsPending);
  const wasPending = useRef(interestingActionIsPending);
  const [refresh] = useState(() => debounceAtBothEdges(() => dispatch(getCounters()).catch(noop)));

  useEffect(() => {
    refresh.call();
    return refresh.cancel;
  }, [refresh]);

  useEffect(() => {
    if (wasPending.current && !interestingActionIsPending) refresh.call();
    wasPending.current = interestingActionIsPending;
  }, [interestingActionIsPending, refresh]);

  return null;
}
