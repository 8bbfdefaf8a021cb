import { useEffect, useEffectEvent } from 'react';
import { meSelector } from '@/legacy/model/meSelector';
import { useDispatch, useSelector } from '@/legacy/model/storeBindings';
import { getMe } from '@/legacy/model/thunks/me';
import { isMeInsolvent } from '@/legacy/model/thunks/wallet';
import { grantedSelector } from '@/legacy/shell/selectors';
import { InsolvencyRedirect } from './InsolvencyRedirect';

const selectGranted = grantedSelector();
const selectMe = meSelector();

type Props = {
  /** Called when it is known whether the merchant may move freely. */
  handleInsolvency: () => void;
};

/** What comes before a merchant's screens. */
export function MerchantGrantedFlows({ handleInsolvency }: Props) {
  const dispatch = useDispatch();
  const isGranted = useSelector(selectGranted);
  const me = useSelector(selectMe);
  const wallet = useSelector((state) => state.get('restApi').get('wallet'));
  const hasPaid = Boolean(me && isMeInsolvent(me) && wallet && !wallet.get('insolvent'));
  const report = useEffectEvent(handleInsolvency);

  useEffect(() => {
    // A guest who is about to sign up owes nothing.
    if (!isGranted) report();
  }, [isGranted]);

  const isMissing = isGranted && !me;
  useEffect(() => {
    // The newer screens, where credits are bought, load the wallet alone.
    if (isMissing || hasPaid) dispatch(getMe());
  }, [dispatch, hasPaid, isMissing]);

  return me && <InsolvencyRedirect onInsolvencyChecked={handleInsolvency} />;
}
