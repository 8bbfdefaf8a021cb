import { type ComponentType, useEffect, useState } from 'react';
import { revokeGrant } from '@/legacy/api/revokeAuth';
import { doesAuthExist } from '@/legacy/api/tokenSession';
import { useDispatch } from '@/legacy/model/storeBindings';

/** Holds a component back until it is known whether a login is stored. Without one the user is a guest. */
export const LoggedInHoC = <Props extends object>(Component: ComponentType<Props>) => {
  const LoggedIn = (props: Props) => {
    const dispatch = useDispatch();
    const [isChecked, setIsChecked] = useState(false);

    useEffect(() => {
      const check = async () => {
        // A device that can't be read knows of no login.
        const isLoggedIn = await doesAuthExist().catch(() => false);
        if (!isLoggedIn) dispatch(revokeGrant());
        setIsChecked(true);
      };
      check();
    }, [dispatch]);

    return isChecked ? <Component {...props} /> : null;
  };
  LoggedIn.displayName = `LoggedInHoC(${Component.displayName ?? Component.name ?? 'Unknown'})`;
  return LoggedIn;
};
