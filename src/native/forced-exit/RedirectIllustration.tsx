/*
 * Draws the picture in a 295 by 295 view box, from back to front: backdrop, ornaments, palm and
 * sleeve, phone, thumb and fingers. The phone and its symbol turn together by 6 degrees, and the
 * fingers move 2 units left with each step down, from x 184 to 178, to follow the tilted edge.
 */
import { symbolOutline } from '@/design/kelvora-ui/brandOutlines';
import { G, Path, Rect, Svg } from '@/device/vector';

const navy = '#01014D';
const skin = '#AEDCFE';

/**
 * Four curves join the tips, each with the centre as its control point, which draws the sides
 * inwards. For (58, 92, 12) the tips are (58, 80), (70, 92), (58, 104) and (46, 92). Each string
 * starts with an absolute move, so several can be joined into one path.
 */
const sparkle = (x: number, y: number, reach: number) =>
  `M${x} ${y - reach}Q${x} ${y} ${x + reach} ${y}Q${x} ${y} ${x} ${y + reach}Q${x} ${y} ${x - reach} ${y}Q${x} ${y} ${x} ${y - reach}z`;

/**
 * Two open strokes of length 10 that cross at the point given; they have no area, so they need a
 * stroke rather than a fill.
 */
const plus = (x: number, y: number) => `M${x - 5} ${y}h10M${x} ${y - 5}v10`;

/** A hand that holds up a phone with the brand's symbol. */
export const RedirectIllustration = ({ width }: { width: number }) => (
  <Svg fill="none" height={width} viewBox="0 0 295 295" width={width}>
    <Rect fill="#fff" height={295} width={295} />
    <Path d="M42 216a105 105 0 1 1 210 0z" fill="#EBF3FF" />
    <Path d={sparkle(58, 92, 12) + sparkle(246, 132, 9) + sparkle(82, 40, 7)} fill="#73C6FF" />
    <Path d={plus(40, 150) + plus(254, 84) + plus(262, 190)} stroke="#06F" strokeLinecap="round" strokeWidth={3} />
    <Path d="M206 46l10-14M218 58l16-7M194 40l3-16" stroke="#0052CC" strokeLinecap="round" strokeWidth={4} />
    {/* The palm lies behind the phone, the fingers over its edges. */}
    <Path d="M106 295l8-74q4-34 38-34t38 32l10 76z" fill={skin} />
    <Path d="M92 295l8-38q2-8 10-8h86q8 0 10 8l8 38z" fill="#06F" />
    <Path d="M102 249h102q7 0 7 7v4q0 7-7 7H102q-7 0-7-7v-4q0-7 7-7z" fill="#0052CC" />
    <G transform="rotate(6 152 130)">
      <Rect fill={navy} height={178} rx={16} width={100} x={102} y={42} />
      <Rect fill="#06F" height={150} rx={7} width={86} x={109} y={56} />
      <Rect fill="#D6E7FF" height={3} rx={1.5} width={24} x={140} y={48} />
      <Path d={symbolOutline} fill="#fff" transform="translate(125.600 102) scale(2.400)" />
    </G>
    <Path d="M84 152q2-12 12-10t9 14l-3 32q8 20 26 30l-14 34q-28-20-31-50z" fill={skin} />
    {[128, 150, 172, 193].map((y, index) => (
      <Rect fill={skin} height={18} key={y} rx={9} width={30} x={184 - index * 2} y={y} />
    ))}
  </Svg>
);
