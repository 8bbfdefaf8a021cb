import { type ColorName, colors } from '../theme/colors';
import { Column } from './boxes';

/** A thin line across its parent. `margin` is the room above and below. */
export const Divider = ({ colorName = 'blue100', margin }: { colorName?: ColorName; margin?: number }) => (
  <Column
    basis={1}
    grow={0}
    shrink={0}
    style={{ backgroundColor: colors[colorName], height: 1, marginVertical: margin, width: '100%' }}
  />
);
