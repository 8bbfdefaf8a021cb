import type { PathProps } from 'react-native-svg';
import { Path, Svg } from '@/device/vector';

/** One path with its paint. Later layers lie over earlier ones. */
export type Layer = Readonly<
  { d: string } & Pick<
    PathProps,
    'fill' | 'fillOpacity' | 'fillRule' | 'opacity' | 'stroke' | 'strokeLinecap' | 'strokeLinejoin' | 'strokeWidth'
  > & { transform?: string }
>;

type Props = { height: number; layers: readonly Layer[]; viewBox: string; width: number };

/** Draws layers into a view box, which is fitted into the size and never stretched. Nothing is filled unasked. */
export const Picture = ({ layers, ...size }: Props) => (
  <Svg {...size} fill="none">
    {layers.map((layer) => (
      <Path key={layer.d} {...layer} />
    ))}
  </Svg>
);
