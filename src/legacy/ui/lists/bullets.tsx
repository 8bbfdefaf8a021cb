/*
 * The parts of a bulleted list, put together by the caller: `List` indents, `Item` sets icon and
 * text side by side, and `Image` and `Text` fill it. They share no state, so a size given to one
 * isn't known to the other.
 */
import type { ComponentType, PropsWithChildren } from 'react';
import type { IconProps } from '../../svg/IconHoC';
import { CheckIcon } from '../../svg/icons';
import { Column, Row } from '../layout/boxes';
import { Padding } from '../layout/Padding';
import { type ColorName, colors } from '../theme/colors';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

/** A list with an icon before each line: `<List><Item><Image /><Text>…</Text></Item></List>`. */

export const List = DisplayNameHoC('Molecules.List.Container')(({ children }: PropsWithChildren) => (
  <Padding paddingLeft={8}>{children}</Padding>
));

/**
 * Aligned to the top, so the icon stays by the first line when the text wraps.
 */
export const Item = ({ children }: PropsWithChildren) => (
  <Row align="flex-start" grow={0} style={{ paddingBottom: 16 }}>
    {children}
  </Row>
);

type ImageProps = {
  color?: ColorName;
  Icon?: ComponentType<Required<IconProps>>;
  size?: number;
  /** Puts a small icon level with the first line of its text. */
  spaced?: boolean;
};

/**
 * With the defaults the column measures 24 by 20: the icon's 16 plus 8 beside it and 4 above.
 */
export const Image = ({ color = 'lightBlue900', Icon = CheckIcon, size = 16, spaced = true }: ImageProps) => (
  <Column grow={0} shrink={0} style={{ paddingRight: 8, paddingTop: spaced ? 4 : 0 }}>
    <Icon fill={colors[color]} size={size} />
  </Column>
);

/**
 * At least `size` high, so one short line is centred against an icon of that size; a larger icon
 * needs its size given here as well.
 */
export const Text = ({ children, size = 16 }: PropsWithChildren<{ size?: number }>) => (
  <Row align="center" flexWrap="wrap" grow={0} style={{ minHeight: size }}>
    {children}
  </Row>
);
