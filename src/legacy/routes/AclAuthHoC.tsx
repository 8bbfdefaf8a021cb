import type { ComponentType } from 'react';
import { useSelector } from '../model/storeBindings';

type Screens<Props> = { Private: ComponentType<Props>; Public: ComponentType<Props> };

/** One screen for users who are logged in, another for guests. */
export const AclAuthHoC = <Props extends object>({ Private, Public }: Screens<Props>) => {
  const AclAuth = (props: Props) => {
    const granted = useSelector((state) => state.get('granted'));
    return granted ? <Private {...props} /> : <Public {...props} />;
  };
  return AclAuth;
};
