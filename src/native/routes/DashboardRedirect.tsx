/*
 * Sends the user on at once: a role that counts as merchant goes to the merchant inbox, any other
 * role to the customer's requests.
 */
import { isMeMerchant } from '@/legacy/model/meSelector';
import { roleSelector } from '@/legacy/model/roleSelector';
import { useSelector } from '@/legacy/model/storeBindings';
import { getPath } from '@/legacy/routes/getPath';
import { Redirect } from '@/services/router/router';

const selectRole = roleSelector();

/** The screen with which a role works most. */
export function DashboardRedirect() {
  const isMerchant = isMeMerchant(useSelector(selectRole));
  return <Redirect to={getPath(isMerchant ? 'MERCHANT.INBOX' : 'DASHBOARD.CUSTOMER.REQUESTS')} />;
}
