import { box, disc, oval, parsePoints } from '../outlines';
import type { Layer } from '../Picture';

/** What several illustrations have in common. */

const ink = '#274b65';

/** Small rings and plus signs around the subject, and a pale disc behind it. */
export const surroundings = (x: number, y: number, places: { rings: string; signs: string }): Layer[] => [
  { fill: '#deebf5', opacity: 0.2, d: disc(x, y, 80) },
  ...rings(places.rings, '#274964', 0.2),
  ...signs(places.signs, '#37c9d9'),
];

export const rings = (places: string, stroke: string, opacity: number): Layer[] =>
  parsePoints(places).map(([x, y]) => ({ stroke, strokeWidth: 2, opacity, d: disc(x, y, 3.5) }));

export const signs = (places: string, stroke: string): Layer[] =>
  parsePoints(places).map(([x, y]) => plus(x, y, stroke));

export const plus = (x: number, y: number, stroke: string, reach = 3.5, strokeWidth = 2): Layer => ({
  stroke,
  strokeLinecap: 'round',
  strokeWidth,
  d: `M${x - reach} ${y}h${2 * reach}M${x} ${y - reach}v${2 * reach}`,
});

/** A phone with an empty screen; its button is drawn after what the screen shows. */
export const phone: readonly Layer[] = [
  { fill: '#37c9d9', fillOpacity: 0.2, d: box(60, 148, 78, 5, 2.5) },
  { fill: '#fff', stroke: ink, strokeWidth: 1.4, d: box(68.086, 35.7, 61.828, 106.987, 7.566) },
  { fill: '#deebf4', d: box(72.5, 46, 53, 82) },
];

export const screenFrame: Layer = { stroke: ink, strokeWidth: 1.4, d: box(72.5, 46, 53, 82) };

export const homeButton: Layer = { fill: ink, d: oval(99.479, 135.306, 3.353, 3.328) };
