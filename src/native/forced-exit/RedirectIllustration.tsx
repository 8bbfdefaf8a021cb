import { Rect, Svg } from '@/device/vector';

/** A hand that holds up a phone with the brand's symbol. */
export const RedirectIllustration = ({ width }: { width: number }) => (
  <Svg fill="none" height={width} viewBox="0 0 295 295" width={width}>
    <Rect fill="#fff" height={295} width={295} />
  </Svg>
);
