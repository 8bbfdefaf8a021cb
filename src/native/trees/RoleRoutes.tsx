import { isMeMerchant } from '@/legacy/model/meSelector';
import { roleSelector } from '@/legacy/model/roleSelector';
import { useSelector } from '@/legacy/model/storeBindings';
import { ConsumerRoutesTree } from './ConsumerRoutesTree';
import { MerchantRoutesTree } from './MerchantRoutesTree';

const selectRole = roleSelector();

/** The screens of whoever is logged in. */
export const RoleRoutes = () =>
  isMeMerchant(useSelector(selectRole)) ? <MerchantRoutesTree /> : <ConsumerRoutesTree />;
