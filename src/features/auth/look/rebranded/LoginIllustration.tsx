/*
 * Draws a fixed picture from three groups of shapes, cut to a circle. The order is what layers it:
 * ground, person, card, arm. The groups are constants outside the component, since nothing in them
 * depends on props.
 */
import { Circle, ClipPath, Defs, G, Path, Rect, Svg } from '@/device/vector';

/**
 * Later shapes cover earlier ones: the neck lies over the body, the face over the neck and the
 * hair over the face.
 */
const person = (
  <>
    <Path d="M228 240H296L302 335H211Z" fill="#73C6FF" />
    <Path
      d="M226 198C226 179 239 168 254 168H268C286 168 299 181 299 198L297 250C297 254 294 257 290 257H232C228 257 226 254 226 250Z"
      fill="#06F"
    />
    <Path d="M252 150H272V166C272 172 267 177 262 177S252 172 252 166Z" fill="#73C6FF" />
    <Path
      d="M243 133C243 121 251 113 262 113S281 121 281 133V141C281 152 273 160 262 160S243 152 243 141Z"
      fill="#AEDCFE"
    />
    <Path
      d="M240 137C236 114 247 102 264 102C282 102 291 116 284 143C280 141 278 136 277 129C266 131 256 128 251 122C249 130 245 135 240 137Z"
      fill="#01014D"
    />
  </>
);

/**
 * The card spans x from 78 to 220. The four `h0` strokes have no length, but their round caps draw
 * them as dots 10 wide.
 */
const card = (
  <>
    <Rect x={78} y={104} width={142} height={176} rx={12} fill="#D6E7FF" />
    <Circle cx={149} cy={153} r={31} fill="white" />
    <Circle cx={149} cy={144} r={10} fill="#01014D" />
    <Path
      d="M129 176.500C129 164.600 138 158 149 158S169 164.600 169 176.500A31 31 0 0 1 129 176.500Z"
      fill="#01014D"
    />
    <Path d="M108 205H190M123 221H175" stroke="white" strokeWidth={8} strokeLinecap="round" />
    <Path d="M125 250h0M141 250h0M157 250h0M173 250h0" stroke="#01014D" strokeWidth={10} strokeLinecap="round" />
  </>
);

/**
 * Comes last because the hand starts at x 213, within the card's right edge at 220, and so seems
 * to hold it. The sleeve then covers the wrist near x 236.
 */
const arm = (
  <>
    <Path d="M213 239L236 235" stroke="#AEDCFE" strokeWidth={15} strokeLinecap="round" />
    <Path d="M287 193L278 229L236 236" stroke="#0052CC" strokeWidth={19} strokeLinecap="round" strokeLinejoin="round" />
  </>
);

/** Somebody who holds a profile card. */
export const LoginIllustration = () => (
  <Svg width={375} height={375} viewBox="0 0 375 375" fill="none">
    <Defs>
      <ClipPath id="login-ground">
        <Circle cx={187.323} cy={187.323} r={141.469} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#login-ground)">
      <Rect x={45} y={45} width={285} height={285} fill="#EBF3FF" />
      {person}
      {card}
      {arm}
    </G>
  </Svg>
);
