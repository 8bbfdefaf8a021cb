import { createContext, type PropsWithChildren, useMemo } from 'react';
import { useLocation } from '@/services/router/router';
import { noQueryParams, readQueryParams } from './queryParamsMapper';

const QueryParamsContext = createContext(noQueryParams);

/** Gives the screens below the query of the current location: the same map until its path or query changes. */
export const QueryParamsProvider = ({ children }: PropsWithChildren) => {
  const { pathname, search } = useLocation();
  const params = useMemo(() => readQueryParams(`${pathname}${search}`), [pathname, search]);
  return <QueryParamsContext value={params}>{children}</QueryParamsContext>;
};

export const QueryParamsConsumer = QueryParamsContext.Consumer;
