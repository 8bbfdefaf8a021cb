import type { ReactNode } from 'react';
import { PageSheet } from '@/design/ui-toolkit/PageSheet';
import { Redirect, useLocation } from '@/services/router/router';

type Props = {
  children?: ReactNode;
  /** What the location's anchor may be besides "#/". */
  hash?: string;
};

/** Stands in for a page that nobody has drawn yet: a bare sheet. */
export const SheetStub = ({ children, hash: furtherHash }: Props) => {
  const { hash, pathname, search } = useLocation();
  if (hash !== '#/' && (!furtherHash || hash !== furtherHash)) return <Redirect to={`${pathname}${search}#/`} />;
  return (
    <PageSheet basePath="/" size="M">
      {children}
    </PageSheet>
  );
};
