import { useSelector } from '../../model/storeBindings';
import { layoutSelector } from './layoutSelector';

/** The size class of the window. What reads it is drawn again only when the class changes, not with every pixel. */
export const useViewSize = () => {
  const size = useSelector(layoutSelector('windowSize'));
  return {
    viewportIsLarge: size === 'large',
    viewportIsMedium: size !== 'small',
    viewportIsMediumOnly: size === 'medium',
    /** Every window is at least small. */
    viewportIsSmall: true,
    viewportIsSmallOnly: size === 'small',
  };
};

export type ViewSize = ReturnType<typeof useViewSize>;
