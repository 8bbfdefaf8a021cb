import { breakpoints } from './breakpoints';
import { useViewportDimensions } from './DimensionsProvider';

/** The size classes of the window. A larger one is also each of the smaller ones, except where it says "only". */
export const useViewportSize = () => {
  const { windowWidth } = useViewportDimensions();
  const viewportIsSmall = windowWidth >= breakpoints.small;
  const viewportIsMedium = windowWidth >= breakpoints.medium;
  const viewportIsLarge = windowWidth >= breakpoints.large;
  return {
    viewportIsLarge,
    viewportIsMedium,
    viewportIsMediumOnly: viewportIsMedium && !viewportIsLarge,
    viewportIsSmall,
    viewportIsSmallOnly: viewportIsSmall && !viewportIsMedium,
  };
};
