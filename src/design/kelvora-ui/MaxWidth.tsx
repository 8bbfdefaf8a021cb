/*
 * Limits content to a maximum width, with ready-made variants whose own width is set after the
 * caller's props and so prevails.
 */
import type { FlexProps } from '../shared/Flex';
import { MaxWidth as SharedMaxWidth } from '../shared/MaxWidth';
import { dress } from './skin';
import type { KelvoraColorName } from './tokens';

type Props = FlexProps<KelvoraColorName>;

export const MaxWidth = dress<Props & { maxWidth: number }>(SharedMaxWidth);

export function MaxWidth1024px(props: Props) {
  return <MaxWidth {...props} maxWidth={1024} />;
}

/**
 * At 16 pixels to the rem, 80 × 16 = 1280.
 */
export function MaxWidth80rem(props: Props) {
  return <MaxWidth {...props} maxWidth={1280} />;
}

export function MaxWidth1520px(props: Props) {
  return <MaxWidth {...props} maxWidth={1520} />;
}
