/*
 * Draws the wordmark from a single outline, in a brand colour and one of two sizes.
 */
import { Path, Svg } from '@/device/vector';
import { type BrandColor, brandColors } from './brandColors';
import { wordmarkOutline } from './brandOutlines';

/**
 * Both share one viewBox, so the outline scales: mobile has 16 / 20 = 0.8 of the height.
 */
const sizes = { desktop: { width: 142.5, height: 20 }, mobile: { width: 110.55, height: 16 } } as const;

type Props = { color?: BrandColor; kind?: keyof typeof sizes };

/** The product's wordmark. */
export function Logo({ color = 'primary-blue', kind = 'desktop' }: Props) {
  return (
    <Svg {...sizes[kind]} viewBox="0 0 143 20" fill="none">
      <Path d={wordmarkOutline} fill={brandColors[color]} fillRule="evenodd" />
    </Svg>
  );
}
