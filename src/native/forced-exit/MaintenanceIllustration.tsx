import { Circle, ClipPath, Defs, G, Path, Rect, Svg } from '@/device/vector';

/** A man with a wrench and a woman with a warning sign before a closed road. */
export const MaintenanceIllustration = ({ width }: { width: number }) => (
  <Svg fill="none" height={width} viewBox="0 0 375 375" width={width}>
    <Defs>
      <ClipPath id="maintenance-ground">
        <Circle cx={187.5} cy={187.5} r={141.65} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#maintenance-ground)">
      <Rect fill="#EBF3FF" height={284} width={284} x={45.5} y={45.5} />
    </G>
  </Svg>
);
