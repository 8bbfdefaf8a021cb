import type { ComponentType } from 'react';
import { useViewSize, type ViewSize } from './useViewSize';

/** Gives a component the flags of `useViewSize`. */
export const ViewSizeHoC = <Props extends object>(Component: ComponentType<Props & ViewSize>) => {
  const WithViewSize = (props: Props) => <Component {...props} {...useViewSize()} />;
  return WithViewSize;
};
