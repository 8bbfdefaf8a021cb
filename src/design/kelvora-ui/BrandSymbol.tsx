/*
 * Draws the brand's symbol as a vector in one of three heights and a named brand colour.
 */
import { Path, Svg } from '@/device/vector';
import { type BrandColor, brandColors } from './brandColors';
import { symbolOutline } from './brandOutlines';

/**
 * The widths keep one ratio to the height, about 0.904; a new height needs its own entry.
 */
const widths = { 24: 21.69, 32: 28.92, 56: 50.61 } as const;

type Props = { kind?: BrandColor; height?: keyof typeof widths };

export function BrandSymbol({ kind = 'primary-blue', height = 24 }: Props) {
  return (
    <Svg width={widths[height]} height={height} viewBox="0 0 22 24" fill="none">
      <Path d={symbolOutline} fill={brandColors[kind]} />
    </Svg>
  );
}
