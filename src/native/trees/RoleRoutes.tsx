/*
 * Picks the tree of screens by role and runs the background components beside it. When the role
 * changes, one tree is unmounted together with its router and history, so a path meant for the
 * next tree has to wait in the store.
 */
import { isMeMerchant, meSelector } from '@/legacy/model/meSelector';
import { roleSelector } from '@/legacy/model/roleSelector';
import { useSelector } from '@/legacy/model/storeBindings';
import { grantedSelector } from '@/legacy/shell/selectors';
import { AskForPushNotifications } from '../background/AskForPushNotifications';
import { CountersRetriever } from '../background/CountersRetriever';
import { Heartbeat } from '../background/Heartbeat';
import { RegisterDevice } from '../background/RegisterDevice';
import { ConsumerRoutesTree } from './ConsumerRoutesTree';
import { MerchantRoutesTree } from './MerchantRoutesTree';

const selectGranted = grantedSelector();
const selectMe = meSelector();
const selectRole = roleSelector();

/** The screens of whoever is logged in, and what runs beside them. */
export function RoleRoutes() {
  const isMerchant = isMeMerchant(useSelector(selectRole));
  // Being granted isn't enough, as the user may not have been loaded yet. Selecting the answer
  // instead of the user spares a new render when only the user's details change.
  const isUserKnown = useSelector((state) => selectGranted(state) && selectMe(state) !== null);
  return (
    <>
      <Heartbeat />
      {isMerchant ? <MerchantRoutesTree /> : <ConsumerRoutesTree />}
      {isUserKnown && (
        <>
          <AskForPushNotifications />
          <RegisterDevice />
          <CountersRetriever />
        </>
      )}
    </>
  );
}
