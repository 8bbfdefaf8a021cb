import { Flex, type FlexProps } from '@/design/ui-toolkit/Flex';
import { useViewSize } from '../layout/useViewSize';

/** The place of one button in the row at the end of a dialog: a share of a small window, a width of its own in others. */
export const ButtonWrapper = ({ style, ...props }: FlexProps) => {
  const { viewportIsSmallOnly } = useViewSize();
  return (
    <Flex {...props} grow={viewportIsSmallOnly ? 1 : 0} style={[!viewportIsSmallOnly && { minWidth: 160 }, style]} />
  );
};
