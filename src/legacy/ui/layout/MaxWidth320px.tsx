/*
 * Caps a `Flex` at 320; the caller's `style` comes later and wins.
 */
import { Flex, type FlexProps } from '@/design/ui-toolkit/Flex';

export const MaxWidth320px = ({ style, ...props }: FlexProps) => <Flex {...props} style={[{ maxWidth: 320 }, style]} />;
