import { ROW_LONG_MAX_WIDTH, ROW_MAX_WIDTH, ROW_SHORT_MAX_WIDTH } from '../../model/slices/layout';
import { type BoxProps, Row } from './boxes';

type Length = { long?: boolean; short?: boolean };

const getRowMaxWidth = ({ long, short }: Length): number => {
  if (short) return ROW_SHORT_MAX_WIDTH;
  return long ? ROW_LONG_MAX_WIDTH : ROW_MAX_WIDTH;
};

/** The centred content of a wide screen, which takes a new line where it doesn't fit. */
export const RowLayout = ({ long, short, style, ...props }: BoxProps & Length) => (
  <Row
    flexWrap="wrap"
    shrink={0}
    {...props}
    style={[{ alignSelf: 'center', maxWidth: getRowMaxWidth({ long, short }), width: '100%' }, style]}
  />
);
