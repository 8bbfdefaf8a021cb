import { Circle, ClipPath, Defs, G, Path, Rect, Svg } from '@/device/vector';

/** A profile card and the person who holds it. */
export const LoginIllustration = () => (
  <Svg width={375} height={375} viewBox="0 0 375 375" fill="none">
    <Defs>
      <ClipPath id="login-ground">
        <Circle cx={187.323} cy={187.323} r={141.469} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#login-ground)">
      <Rect x={45} y={45} width={285} height={285} fill="#EBF3FF" />
      {/* The card: a portrait, two lines of text, and four dots for a password. */}
      <Rect x={84} y={104} width={138} height={172} rx={12} fill="#D6E7FF" />
      <Circle cx={153} cy={153} r={31} fill="white" />
      <Circle cx={153} cy={144} r={10} fill="#01014D" />
      <Path
        d="M133 176.500C133 164.600 142 158 153 158S173 164.600 173 176.500A31 31 0 0 1 133 176.500Z"
        fill="#01014D"
      />
      <Rect x={108} y={200} width={90} height={8} rx={4} fill="white" />
      <Rect x={123} y={216} width={60} height={8} rx={4} fill="white" />
      <Circle cx={129} cy={246} r={5} fill="#01014D" />
      <Circle cx={145} cy={246} r={5} fill="#01014D" />
      <Circle cx={161} cy={246} r={5} fill="#01014D" />
      <Circle cx={177} cy={246} r={5} fill="#01014D" />
    </G>
  </Svg>
);
