import type { ComponentType } from 'react';
import type { Without } from '../Without';
import { type MediaQueries, useMediaQueries } from './useMediaQueries';

/** Gives a component what `useMediaQueries` tells, whatever its parent passes under these names. */
export const MediaQueriesHoC = <Props extends object>(Component: ComponentType<Props & MediaQueries>) => {
  const WithMediaQueries = (props: Without<Props, keyof MediaQueries>) => (
    <Component {...(props as unknown as Props)} {...useMediaQueries()} />
  );
  return WithMediaQueries;
};
