import { Flex, type FlexProps } from './Flex';
import type { Skinned } from './skin';

/** A centred box, of full width up to a limit. */
export function MaxWidth<ColorName extends string>({
  maxWidth,
  style,
  ...props
}: FlexProps<ColorName> & { maxWidth: number } & Skinned<ColorName>) {
  return <Flex {...props} style={[{ width: '100%', maxWidth, alignSelf: 'center' }, style]} />;
}
