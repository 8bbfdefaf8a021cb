import { type PropsWithChildren, useEffect } from 'react';

/** What only a server that draws pages needs. On the phone each of these is a mistake. */

export const StaticRouter = ({ children }: PropsWithChildren) => {
  useEffect(() => {
    throw new Error('This component is useless in native.');
  }, []);
  return children;
};

export const matchRoutes = (..._args: unknown[]): never => {
  throw new Error('matchRoutes is useless in native.');
};

export const renderRoutes = (..._args: unknown[]): never => {
  throw new Error('renderRoutes is useless in native.');
};
