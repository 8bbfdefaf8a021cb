import type { ComponentType } from 'react';
import { type MediaQueries, useMediaQueries } from './useMediaQueries';

/** Gives a component what `useMediaQueries` tells, whatever its parent passes under these names. */
export const MediaQueriesHoC = <Props extends object>(Component: ComponentType<Props & MediaQueries>) => {
  const WithMediaQueries = (props: Props) => <Component {...props} {...useMediaQueries()} />;
  return WithMediaQueries;
};
