/*
 * Draws the scene from three groups that share the coordinates of one 375 by 375 view box, so
 * moving one alone breaks the fit with the others. Later shapes cover earlier ones, hence barrier
 * first and people after it. Everything but the ponytail is clipped to the background circle,
 * whose right edge lies at about 329; the ponytail reaches 353 and is therefore drawn after the
 * clipped group.
 */
import { Circle, ClipPath, Defs, G, Path, Rect, Svg } from '@/device/vector';

const navy = '#01014D';
const skin = '#AEDCFE';

/**
 * The board hides the posts behind it and runs from x 58 to 308. Stripes repeat every 44 units and
 * lean 16 to the left; the first and last have their own outlines because they are cut off at the
 * ends of the board.
 */
const Barrier = () => (
  <>
    <Path d="M92 196h9v106h-9zM262 196h9v106h-9z" fill={navy} />
    <Rect fill="#fff" height={28} rx={4} width={250} x={58} y={206} />
    <Path
      d="M72 206h22l-16 28H58v-3zM116 206h22l-16 28h-22zM160 206h22l-16 28h-22zM204 206h22l-16 28h-22zM248 206h22l-16 28h-22zM292 206h16v10l-10 18h-22z"
      fill="#06F"
    />
  </>
);

/**
 * The order matters: neck, head, hair, then wrench, arm and hand, so that the hand closes over the
 * handle. The turn by -14 degrees takes the handle's point (97, 214) to about (103, 213), beneath
 * the hand at (101, 214).
 */
const Man = () => (
  <>
    <Path d="M116 240h17l-3 84h-14zM135 240h17l3 84h-14z" fill={navy} />
    <Path d="M112 178q2-14 16-14h12q14 0 16 14l4 70h-52z" fill="#0052CC" />
    <Rect fill={skin} height={16} rx={6} width={13} x={128} y={154} />
    <Circle cx={134.5} cy={142} fill={skin} r={17} />
    <Path d="M117 141q-2-22 18-22 19 0 18 19-8 0-14-7-8 9-22 10z" fill={navy} />
    {/* The wrench, and the arm that holds it. */}
    <G transform="rotate(-14 96 190)">
      <Path d="M91 138h12v112q0 6-6 6t-6-6z" fill="#73C6FF" />
      <Path d="M81 112v16h32v-16a22 22 0 1 1-32 0z" fill="#73C6FF" />
    </G>
    <Path d="M120 180L92 206l14 10" stroke="#0052CC" strokeLinecap="round" strokeLinejoin="round" strokeWidth={15} />
    <Circle cx={101} cy={214} fill={skin} r={9} />
  </>
);

/**
 * Sign, pole and hand share the axis x = 232: the sign spans 201 to 263, the pole 229 to 235. The
 * sign overlaps the pole's top by 2 units, which leaves no gap.
 */
const Woman = () => (
  <>
    <Path d="M262 240h17l-2 84h-14zM281 240h17l4 84h-14z" fill={navy} />
    <Path d="M258 180q2-14 15-14h13q13 0 15 14l6 68h-54z" fill="#73C6FF" />
    <Rect fill={skin} height={16} rx={6} width={13} x={273} y={156} />
    <Circle cx={279} cy={144} fill={skin} r={17} />
    <Path d="M262 142q0-21 19-21 18 0 17 22-1 8-6 12 0-13-8-19-9 7-22 6z" fill={navy} />
    {/* The sign on its pole. */}
    <Path d="M229 148h6v92h-6z" fill={navy} />
    <Rect fill="#06F" height={62} rx={8} width={62} x={201} y={88} />
    <Path d="M228 100h8l-2 24h-4z" fill="#fff" />
    <Circle cx={232} cy={133} fill="#fff" r={4.5} />
    <Path d="M266 182l-18 20-14-18" stroke="#73C6FF" strokeLinecap="round" strokeLinejoin="round" strokeWidth={14} />
    <Circle cx={232} cy={181} fill={skin} r={8.5} />
  </>
);

/** Two people before a closed road: a man with a wrench, and a woman who raises a warning sign. */
export const MaintenanceIllustration = ({ width }: { width: number }) => (
  <Svg fill="none" height={width} viewBox="0 0 375 375" width={width}>
    <Defs>
      <ClipPath id="maintenance-ground">
        <Circle cx={187.5} cy={187.5} r={141.65} />
      </ClipPath>
    </Defs>
    <Circle cx={187.5} cy={187.5} fill="#EBF3FF" r={141.65} />
    <G clipPath="url(#maintenance-ground)">
      <Rect fill="#D6E6FF" height={150} rx={10} width={196} x={86} y={74} />
      <Path d="M40 300h300v40H40z" fill="#D6E6FF" />
      <Barrier />
      <Man />
      <Woman />
    </G>
    {/* Her ponytail reaches out of the picture. */}
    <Path d="M293 130q30-6 38 18 5 18 22 20-24 14-38-6-8-14-22-14z" fill={navy} />
  </Svg>
);
