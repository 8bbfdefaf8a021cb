import { Path, Svg } from '@/device/vector';

/** One path with its paint. Later layers lie over earlier ones. */
export type Layer = Readonly<{
  d: string;
  fill?: string;
  fillOpacity?: number;
  /** Leaves what lies within two outlines open. */
  fillRule?: 'evenodd';
  opacity?: number;
  stroke?: string;
  strokeLinecap?: 'round';
  strokeLinejoin?: 'round';
  strokeWidth?: number;
  transform?: string;
}>;

type Props = { height: number; layers: readonly Layer[]; viewBox: string; width: number };

/** Draws layers into a view box, which is fitted into the size and never stretched. Nothing is filled unasked. */
export const Picture = ({ layers, ...size }: Props) => (
  <Svg {...size} fill="none">
    {layers.map((layer) => (
      <Path key={`${layer.fill}${layer.d}`} {...layer} />
    ))}
  </Svg>
);
