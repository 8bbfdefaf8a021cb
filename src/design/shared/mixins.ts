import type { TextStyle, ViewStyle } from 'react-native';
import { breakpoints } from './media';
import type { Palette } from './skin';
import { type TypographyKind, typographyFlavours } from './typography';

type Prefixed<Props> = { [Name in keyof Props & string as `${'md' | 'lg'}${Capitalize<Name>}`]?: Props[Name] };

/** A set of properties, each also with the prefixes `md` and `lg` for windows from 640 and from 1024. */
export type Responsive<Props> = Partial<Props> & Prefixed<Props>;

export type PaddingProps = { p: number; px: number; py: number; pb: number; pl: number; pr: number; pt: number };

export type BorderProps<ColorName extends string> = {
  borderColor: ColorName;
  borderRadius: number;
  borderRadiusBottomLeft: number;
  borderRadiusBottomRight: number;
  borderRadiusTopLeft: number;
  borderRadiusTopRight: number;
  borderSize: number;
};

export type LayoutProps<ColorName extends string> = {
  background: ColorName;
  direction: NonNullable<ViewStyle['flexDirection']>;
  align: NonNullable<ViewStyle['alignItems']>;
  justify: NonNullable<ViewStyle['justifyContent']>;
  wrap: NonNullable<ViewStyle['flexWrap']>;
  basis: NonNullable<ViewStyle['flexBasis']>;
  grow: number;
  shrink: number;
  /** Not displayed, yet still mounted. */
  hide: boolean;
};

export type BoxProps<ColorName extends string> = PaddingProps & BorderProps<ColorName> & LayoutProps<ColorName>;

export type TextStyleProps = { align: NonNullable<TextStyle['textAlign']>; kind: TypographyKind };

/** What each property declares. The order of the rows is the order in which they are applied. */
type Rows<Props, Style> = {
  readonly [Name in keyof Props]: (value: Props[Name], colors: Palette<string>) => Style;
};

// All rows speak of single sides and corners: the platform lets a side win over "all sides" whichever came last.
const paddingRows: Rows<PaddingProps, ViewStyle> = {
  p: (value) => ({ paddingBottom: value, paddingLeft: value, paddingRight: value, paddingTop: value }),
  px: (value) => ({ paddingLeft: value, paddingRight: value }),
  py: (value) => ({ paddingBottom: value, paddingTop: value }),
  pb: (value) => ({ paddingBottom: value }),
  pl: (value) => ({ paddingLeft: value }),
  pr: (value) => ({ paddingRight: value }),
  pt: (value) => ({ paddingTop: value }),
};

/** A box with a rounded corner clips its children to its outline. */
const overflow = 'hidden';

const borderRows: Rows<BorderProps<string>, ViewStyle> = {
  borderColor: (value, colors) => ({ borderColor: colors[value] }),
  borderRadius: (value) => ({
    borderBottomLeftRadius: value,
    borderBottomRightRadius: value,
    borderTopLeftRadius: value,
    borderTopRightRadius: value,
    overflow,
  }),
  borderRadiusBottomLeft: (value) => ({ borderBottomLeftRadius: value, overflow }),
  borderRadiusBottomRight: (value) => ({ borderBottomRightRadius: value, overflow }),
  borderRadiusTopLeft: (value) => ({ borderTopLeftRadius: value, overflow }),
  borderRadiusTopRight: (value) => ({ borderTopRightRadius: value, overflow }),
  borderSize: (value) => ({ borderStyle: 'solid', borderWidth: value }),
};

const boxRows: Rows<BoxProps<string>, ViewStyle> = {
  background: (value, colors) => ({ backgroundColor: colors[value] }),
  ...borderRows,
  direction: (value) => ({ flexDirection: value }),
  align: (value) => ({ alignItems: value }),
  justify: (value) => ({ justifyContent: value }),
  wrap: (value) => ({ flexWrap: value }),
  basis: (value) => ({ flexBasis: value }),
  grow: (value) => ({ flexGrow: value }),
  shrink: (value) => ({ flexShrink: value }),
  ...paddingRows,
  hide: (value) => ({ display: value ? 'none' : 'flex' }),
};

const textRows: Rows<TextStyleProps, TextStyle> = {
  align: (value) => ({ textAlign: value }),
  kind: (value) => {
    const { size, weight, lineHeight, letterSpacing } = typographyFlavours[value];
    return { fontSize: size, fontWeight: weight, lineHeight, ...(letterSpacing === 0 ? undefined : { letterSpacing }) };
  },
};

type Rule<Style> = { order: number; from: number; declare(value: never, colors: Palette<string>): Style };

/** Every property in its three forms: for all windows, then `md`, then `lg`. The later in the order, the stronger. */
const rulesOf = <Props, Style>(rows: Rows<Props, Style>): ReadonlyMap<string, Rule<Style>> => {
  const entries = Object.entries<Rule<Style>['declare']>(rows);
  const block = (from: number, start: number, nameOf: (name: string) => string) =>
    entries.map(([name, declare], index) => [nameOf(name), { order: start + index, from, declare }] as const);
  const prefixed = (prefix: string) => (name: string) => `${prefix}${name.charAt(0).toUpperCase()}${name.slice(1)}`;
  return new Map([
    ...block(breakpoints.small, 0, (name) => name),
    ...block(breakpoints.medium, entries.length, prefixed('md')),
    ...block(breakpoints.large, entries.length * 2, prefixed('lg')),
  ]);
};

/**
 * Looks at what is given rather than at all that could be: a list draws hundreds of boxes with a few properties each.
 * `windowWidth` is the width of the present window.
 */
const mixinOf =
  <Props, Style extends object>(rules: ReadonlyMap<string, Rule<Style>>) =>
  (props: Responsive<Props>, windowWidth: number, colors: Palette<string> = {}): Style => {
    const given: { rule: Rule<Style>; value: unknown }[] = [];
    for (const [name, value] of Object.entries(props)) {
      const rule = rules.get(name);
      if (rule && windowWidth >= rule.from && value !== undefined) given.push({ rule, value });
    }
    given.sort((a, b) => a.rule.order - b.rule.order);
    return Object.assign({}, ...given.map(({ rule, value }) => rule.declare(value as never, colors)));
  };

const declarationOf =
  <Props, Style>(rows: Rows<Props, Style>) =>
  <Name extends keyof Props>(name: Name, value: Props[Name], colors: Palette<string> = {}): Style =>
    rows[name](value, colors);

const boxRules = rulesOf(boxRows);

export const paddingDeclaration = declarationOf(paddingRows);
export const paddingMixin = mixinOf<PaddingProps, ViewStyle>(rulesOf(paddingRows));

export const borderDeclaration = declarationOf(borderRows);
export const borderMixin = mixinOf<BorderProps<string>, ViewStyle>(rulesOf(borderRows));

export const textDeclaration = declarationOf(textRows);
export const textMixin = mixinOf<TextStyleProps, TextStyle>(rulesOf(textRows));

/** All properties of a layout box at once: its groups never declare the same thing. */
export const boxMixin = mixinOf<BoxProps<string>, ViewStyle>(boxRules);
export const isBoxProp = (name: string): boolean => boxRules.has(name);
