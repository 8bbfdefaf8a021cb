import type { ReactElement, ReactNode } from 'react';
import { Path, Svg } from '@/device/vector';
import type { Palette } from '../skin';
import type { SpokenText } from '../spokenTexts';
import type { Drawing, DrawnPath } from './Drawing';
import { drawings } from './drawings';

export type IconName = keyof typeof drawings;

/** Draws a glyph of fixed size in a colour of its kit. It holds no state and may also be called as a plain function. */
export type IconComponent<ColorName extends string> = ((props: { colorName: ColorName }) => ReactElement) & {
  spoken?: SpokenText;
};

/** An icon that says by itself what pressing it does. */
export type SpeakingIcon<ColorName extends string> = IconComponent<ColorName> & { spoken: SpokenText };

/** How buttons and links draw the icon that they are given. An icon of the kit ignores all but the colour's name. */
export type IconRenderer<ColorName extends string> = (props: {
  color: string;
  colorName: ColorName;
  size: number;
}) => ReactNode;

/** What the glyphs of controls say to a screen reader. */
const spokenGlyphs = {
  ArrowLeft: 'back',
  Attachment: 'attach',
  Back: 'back',
  Cancel: 'close',
  Delete: 'delete',
  Download: 'download',
  Filter: 'filter',
  Hamburger: 'menu',
  HidePassword: 'hidePassword',
  Info: 'info',
  NotificationBell: 'notifications',
  Phone: 'call',
  Plus: 'add',
  Search: 'search',
  ShowPassword: 'showPassword',
  Write: 'edit',
} as const satisfies Readonly<Record<string, SpokenText>>;

type GlyphOf<Name> = Name extends `${infer Glyph}${12 | 16 | 24}${'' | 'Bolder' | 'Filled'}` ? Glyph : never;

export type Icons<ColorName extends string> = {
  readonly [Name in IconName]: GlyphOf<Name> extends keyof typeof spokenGlyphs
    ? SpeakingIcon<ColorName>
    : IconComponent<ColorName>;
};

const drawPath = (path: DrawnPath, color: string | undefined, key: number) => {
  const { d, fillRule, stroke } = typeof path === 'string' ? { d: path } : path;
  if (!stroke) return <Path key={key} d={d} fill={color} fillRule={fillRule ?? 'evenodd'} />;
  const ends = stroke === 'square' ? { strokeLinecap: 'square' as const } : { strokeMiterlimit: 10 };
  return <Path key={key} d={d} stroke={color} strokeWidth={1.5} {...ends} />;
};

/** The whole set of icons in a kit's colours. */
export const createIcons = <ColorName extends string>(colors: Palette<ColorName>): Icons<ColorName> => {
  const icons = Object.entries<Drawing>(drawings).map(([name, drawing]) => {
    const [, glyph = '', digits] = /^(\D+)(\d+)/.exec(name) ?? [];
    const size = Number(digits);
    const { paths, viewBox = size } =
      typeof drawing === 'object' && 'paths' in drawing ? drawing : { paths: [drawing] };
    const icon: IconComponent<ColorName> = ({ colorName }) => (
      <Svg width={size} height={size} viewBox={`0 0 ${viewBox} ${viewBox}`} fill="none">
        {paths.map((path, index) => drawPath(path, colors[colorName], index))}
      </Svg>
    );
    return [
      name,
      Object.assign(icon, { displayName: name, spoken: (spokenGlyphs as Record<string, SpokenText>)[glyph] }),
    ];
  });
  return Object.freeze(Object.fromEntries(icons));
};
