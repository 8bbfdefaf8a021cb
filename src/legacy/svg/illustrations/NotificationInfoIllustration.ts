/*
 * Stacks the picture from back to front: three check marks of falling size, then the bell, whose
 * body covers the top of the clapper and whose lower bar covers the body's edge. The white ring
 * spans radius 26.5 to 31.5, so it hides the rim of the orange disc and parts it from the bell.
 */
import { illustration } from '../illustration';
import { box, disc } from '../outlines';
import type { Layer } from '../Picture';

/**
 * Every measure is a share of `radius`, so the mark scales as a whole. For 50, 74 and 30 the tick
 * starts at 39.8 75.2, goes 7.5 right and down, then 13.8 right and 15 up. The minus sign is part
 * of the text, so `radius` must be positive.
 */
const check = (x: number, y: number, radius: number): Layer[] => [
  { fill: '#EBF3FF', d: disc(x, y, radius) },
  { fill: 'white', d: disc(x, y, radius * 0.72) },
  {
    stroke: '#EBF3FF',
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    strokeWidth: radius * 0.2,
    d: `M${x - radius * 0.34} ${y + radius * 0.04}l${radius * 0.25} ${radius * 0.25}l${radius * 0.46}-${radius * 0.5}`,
  },
];

/**
 * Sets no fill; the path is a single line and the round caps add 3.5 units at both ends.
 */
const ray = (stroke: string, d: string): Layer => ({ stroke, strokeLinecap: 'round', strokeWidth: 7, d });

/** A bell that tells of three messages. */
export const NotificationInfoIllustration = illustration({
  width: 272,
  height: 272,
  layers: [
    ...check(50, 74, 30),
    ...check(232, 172, 26),
    ...check(48, 206, 22),
    { fill: '#01014D', d: 'M112 210H160A24 24 0 0 1 112 210z' },
    { fill: '#0066FF', d: 'M136 62A58 58 0 0 1 194 120V160Q194 176 206 190H66Q78 176 78 160V120A58 58 0 0 1 136 62z' },
    { fill: '#0052CC', d: box(58, 186, 156, 26, 13) },
    { fill: '#0052CC', d: 'M122 64V58A14 14 0 0 1 150 58V64Q136 60 122 64z' },
    { fill: '#D6E7FF', d: 'M108 94Q110 116 130 120Q110 124 108 146Q106 124 86 120Q106 116 108 94z' },
    { fill: '#FF5208', d: disc(186, 84, 28) },
    { stroke: 'white', strokeWidth: 5, d: disc(186, 84, 29) },
    {
      fill: 'white',
      d: 'M186.6 71.3q1.8 0 3.1 .4q1.4 .5 2.3 1.4q.9 .8 1.4 1.9q.5 1.1 .5 2.4q0 1.1-.2 1.9q-.2 .9-.7 1.5q-.4 .6-1.1 1q-.6 .5-1.5 .8q3.9 1.3 3.9 5.3q0 1.8-.6 3.2q-.7 1.4-1.9 2.3q-1.1 .9-2.6 1.4q-1.5 .5-3.1 .5q-1.7 0-3-.4q-1.3-.4-2.3-1.1q-1-.8-1.8-2q-.8-1.2-1.3-2.8l2.2-.9q.3-.2 .6-.2q.2-.1 .5-.1q.5 0 .9 .2q.5 .2 .7 .6q.7 1.4 1.5 2q.8 .6 1.9 .6q.9 0 1.5-.3q.6-.3 1-.7q.4-.5 .6-1q.2-.6 .2-1.2q0-.7-.1-1.3q-.1-.6-.6-1.1q-.4-.4-1.4-.6q-1-.3-2.7-.3v-3.4q1.4 0 2.3-.3q.9-.2 1.4-.6q.5-.4 .7-.9q.1-.6 .1-1.3q0-1.4-.6-2.1q-.7-.8-2.1-.8q-.5 0-1 .2q-.5 .2-.8 .4q-.4 .3-.7 .7q-.2 .3-.4 .8q-.3 .7-.6 1q-.4 .4-1.1 .4q-.2 0-.4-.1q-.2 0-.3 0l-2.7-.5q.3-1.7 1-3q.7-1.3 1.8-2.2q1.1-.9 2.5-1.3q1.4-.4 3-.4z',
    },
    ray('#0066FF', 'M213 57L223 47'),
    ray('#73C6FF', 'M190 45V31'),
    ray('#73C6FF', 'M225 84H239'),
  ],
});
