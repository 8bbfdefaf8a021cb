import { colors } from '../../ui/theme/colors';
import { illustration } from '../illustration';
import { disc } from '../outlines';

/** Its shapes are one colour by turns: the frame with the mountains, and the sun. */
export const BrokenImageIllustration = illustration({
  width: 24,
  height: 24,
  viewBox: '0 0 127 121',
  layers: [
    {
      fill: colors.blue600,
      fillRule: 'evenodd',
      d: 'M10 12H72L60 36L72 52L54 76L62 98L54 109H10Q0 109 0 99V22Q0 12 10 12zM10 22V84L34 56L50 72L59 54L48 36L56 22zM84 12H117Q127 12 127 22V99Q127 109 117 109H66L74 98L66 77L84 52L72 37zM93 22L84 38L95 52L90 60L117 88V22z',
    },
    { fill: colors.blue600, fillRule: 'evenodd', d: disc(26, 40, 8) },
  ],
});
