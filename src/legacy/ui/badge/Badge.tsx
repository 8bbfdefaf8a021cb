/*
 * Draws a small label whose colours follow from a contextual type and whose room and corners come
 * from lookup tables. `Badge` builds the box and hands its single child to `BadgeText`, which
 * clones it with matching text props. Both read `badgeColors`, so box and caption stay in step as
 * long as they get the same `type` and `reverse`.
 */
import { cloneElement, type ReactElement } from 'react';
import type { ContextualType } from '../../model/slices/toasts';
import { Column } from '../layout/boxes';
import { type ColorName, colors } from '../theme/colors';
import { radius } from '../theme/sizes';

export const borderTypes = { CIRCLE: 'CIRCLE', ROUNDED: 'ROUNDED', SQUARED: 'SQUARED' } as const;

/**
 * Has the same keys as `borderTypes`, since `shape` indexes it directly. A radius of 100 gives
 * fully round ends to a badge of up to 200 in height.
 */
export const badgeBorderRadiuses = { CIRCLE: 100, ROUNDED: 10, SQUARED: radius } as const;

/**
 * `satisfies` makes a contextual type without colours a compile error, while `as const` keeps the
 * literal colour names for the lookup in `colors`.
 */
export const badgeColors = {
  ALERT: { regular: 'red900', reverse: 'red050' },
  INFO: { regular: 'lightBlue900', reverse: 'lightBlue050' },
  SUCCESS: { regular: 'green900', reverse: 'green050' },
  WARNING: { regular: 'yellow900', reverse: 'yellow050' },
} as const satisfies Record<ContextualType, Record<'regular' | 'reverse', ColorName>>;

export const badgePaddings = {
  LARGE: { paddingHorizontal: 16, paddingVertical: 8 },
  MEDIUM: { paddingHorizontal: 8, paddingVertical: 4 },
  SMALL: { paddingHorizontal: 4, paddingVertical: 0 },
  XSMALL: { padding: 0 },
} as const;

type TextProps = {
  /**
   * Must be a single element, because it is cloned. Its own props are spread last, so
   * `bold={false}` on the child wins over the badge's bold.
   */
  children: ReactElement<{ bold?: boolean; color?: string }>;
  reverse?: boolean;
  type?: ContextualType;
};

/** Draws a caption in the badge's colour, unless it has one of its own. An icon stays as it is. */
export const BadgeText = ({ children, reverse = false, type = 'INFO' }: TextProps) =>
  cloneElement(children, {
    bold: true,
    color: reverse ? colors[badgeColors[type].regular] : colors.white,
    ...children.props,
  });

type Props = TextProps & {
  /** How much room the content has around it. */
  dimension?: keyof typeof badgePaddings;
  shape?: keyof typeof borderTypes;
};

/** A small coloured label around a caption or an icon; with `reverse` in pale colours. */
export const Badge = ({ children, dimension = 'MEDIUM', reverse = false, shape = 'SQUARED', type = 'INFO' }: Props) => {
  // With `ALERT` and `reverse`, the background is `red050` while border and caption are `red900`;
  // without `reverse`, background and border are both `red900` and the caption is white.
  const { regular, reverse: pale } = badgeColors[type];
  return (
    <Column
      align="center"
      grow={0}
      justify="center"
      shrink={0}
      style={[
        {
          backgroundColor: colors[reverse ? pale : regular],
          borderColor: colors[regular],
          borderRadius: badgeBorderRadiuses[shape],
          borderWidth: 1,
        },
        badgePaddings[dimension],
      ]}
    >
      <BadgeText reverse={reverse} type={type}>
        {children}
      </BadgeText>
    </Column>
  );
};
