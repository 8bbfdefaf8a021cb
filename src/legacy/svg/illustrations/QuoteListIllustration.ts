/*
 * Turns a small table of cards into one flat list of layers. `drawCard` makes five layers for each
 * card, and these follow the pale disc that lies behind them all.
 */
import { illustration } from '../illustration';
import { arc, box, disc, star } from '../outlines';
import type { Layer } from '../Picture';

type Card = {
  /**
   * The upper left corner, before the shift to the right.
   */
  place: readonly [x: number, y: number];
  size: readonly [width: number, height: number, radius: number];
  /**
   * `x` and `y` count from the card's corner, not from the picture's.
   */
  avatar: readonly [color: string, x: number, y: number, radius: number];
  stars: number;
  euros: number;
};

/**
 * The sizes and avatars are already scaled down here; only the text rows are scaled in `drawCard`.
 */
const cards: readonly Card[] = [
  { place: [0, 5], size: [170, 54.128, 3.509], avatar: ['#37C9D9', 26.928, 27.2, 18.224], stars: 5, euros: 3 },
  { place: [8.432, 63.48], size: [153, 48.715, 3.159], avatar: ['#48CC54', 24.235, 24.48, 16.402], stars: 5, euros: 2 },
  {
    place: [16.048, 116.792],
    size: [137.7, 43.844, 2.843],
    avatar: ['#F7BE2C', 21.812, 22.032, 14.761],
    stars: 4,
    euros: 2,
  },
];

/**
 * The arc runs from 135 to 405 degrees, leaving the right side open. It ends at 405 and not 45
 * because `arc` picks the long way round by the difference, here 270.
 */
const euro = (x: number, y: number, size: number) =>
  `${arc(x, y, size, 135, 405)}M${x - size * 1.6} ${y - size * 0.3}h${size * 1.9}M${x - size * 1.6} ${y + size * 0.3}h${size * 1.9}`;

const drawCard = ({ place, size: [width, height, radius], avatar, stars, euros }: Card): Layer[] => {
  // The whole picture stands one unit to the right.
  const [left, top] = [place[0] + 1, place[1]];
  const [color, avatarX, avatarY, reach] = avatar;
  const [x, y] = [left + avatarX, top + avatarY];
  /** Later cards are smaller in all that they show. */
  const unit = width / 170;
  // For the second card `unit` is 153 / 170 = 0.9, so its rows start at 9.432 + 54 = 63.432.
  const textLeft = left + 60 * unit;
  const series = (count: number, draw: (index: number) => string) =>
    Array.from({ length: count }, (_, i) => draw(i)).join('');
  return [
    { fill: '#FFF', stroke: '#E6E6E6', d: box(left, top, width, height, radius) },
    { fill: color, d: disc(x, y, reach) },
    {
      fill: '#FFF',
      d: `${disc(x, y - reach * 0.26, reach * 0.3)}M${x - reach * 0.56} ${y + reach * 0.56}q0-${reach * 0.42} ${reach * 0.42}-${reach * 0.42}h${reach * 0.28}q${reach * 0.42} 0 ${reach * 0.42} ${reach * 0.42}z`,
    },
    { fill: '#F7BE2C', d: series(stars, (index) => star(textLeft + index * 14 * unit, top + 19 * unit, 6 * unit)) },
    {
      stroke: '#343A43',
      strokeWidth: 1.3 * unit,
      d: series(euros, (index) => euro(textLeft + index * 13 * unit, top + 37 * unit, 4.2 * unit)),
    },
  ];
};

/** Three quotes, one below the other. */
export const QuoteListIllustration = illustration({
  width: 172,
  height: 166,
  layers: [{ fill: '#3BD6E7', fillOpacity: 0.2, d: disc(86, 83, 83) }, ...cards.flatMap(drawCard)],
});
