import { useEffect, useEffectEvent } from 'react';
import { meSelector } from '@/legacy/model/meSelector';
import { useDispatch, useSelector } from '@/legacy/model/storeBindings';
import { getMe } from '@/legacy/model/thunks/me';
import { isMeInsolvent } from '@/legacy/model/thunks/wallet';
import { grantedSelector } from '@/legacy/shell/selectors';
import { noop } from '@/services/primitives/noop';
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
  const report = useEffectEvent(handleInsolvency);

  useEffect(() => {
    // A guest who is about to sign up owes nothing.
    if (!isGranted) report();
  }, [isGranted]);

  const isMissing = isGranted && !me;
  useEffect(() => {
    if (isMissing) dispatch(getMe()).catch(noop);
  }, [dispatch, isMissing]);

  const hearPayment = useEffectEvent(() => {
    if (me && isMeInsolvent(me)) dispatch(getMe()).catch(noop);
  });
  useEffect(() => {
    // The screens where credits are bought load the wallet alone.
    if (wallet && !wallet.get('insolvent')) hearPayment();
  }, [wallet]);

  return me && <InsolvencyRedirect onInsolvencyChecked={handleInsolvency} />;
}
