/*
 * Describes the pictures as data: a background and shapes on a grid from 0 to 100, which paint
 * turns into pixels. Shapes are listed from back to front, so their order decides what hides what.
 * A scene depends on nothing but its number, which is what lets drawPicture keep finished
 * pictures.
 */
import { type Colour, ellipse, rectangle, type Shape, triangle } from './shapes.ts';

export type Scene = { background: Colour; shapes: Shape[] };

/** Takes one of the colours by a part of the picture's number, so that two parts vary apart. */
const pick = <const Item>(items: readonly [Item, ...Item[]], number: number): Item =>
  items[number % items.length] ?? items[0];

/**
 * Five walls and four accents have no common divisor, so taken by the same number they repeat as a
 * pair only after 20 numbers.
 */
const walls = ['#cfe3ea', '#f3dfc8', '#dbe7d1', '#e8d9ea', '#f7e7a8'] as const;
const woods = ['#b98a5c', '#8f6544', '#d0a878'] as const;
const accents = ['#d9644a', '#2f7f86', '#e0a030', '#5a6fb0'] as const;

export function personScene(number: number): Scene {
  const skin = pick(['#f1c9a5', '#e0ac83', '#c98d62', '#f6d7bd'], number);
  // Half the number keeps hair from changing in step with skin. Number 7 takes skin 3 and hair 3,
  // number 8 skin 0 and hair 4.
  const hair = pick(['#3a2a22', '#6b4429', '#c9a25b', '#8d8d8d', '#1f1f26'], Math.floor(number / 2));
  // The long or short hair comes first, so that neck and face cover its middle; the fringe is an
  // ellipse cut off along a slanted line, laid over the face. The shoulders are centred below the
  // picture at 106, and only their top from 70 down shows.
  return {
    background: pick(walls, number),
    shapes: [
      ellipse(hair, 50, 42, 21, number % 2 === 0 ? 34 : 25),
      ellipse(pick(accents, number), 50, 106, 42, 36),
      rectangle(skin, 43, 56, 14, 18),
      ellipse(skin, 50, 76, 10, 7),
      ellipse(skin, 50, 44, 17, 21),
      { colour: hair, holds: (x, y) => ((x - 50) / 18) ** 2 + ((y - 42) / 22) ** 2 <= 1 && y < 33 + (x - 50) / 8 },
      ellipse('#2b2b33', 43.5, 45, 1.5, 1.8),
      ellipse('#2b2b33', 56.5, 45, 1.5, 1.8),
      { colour: '#a9564c', holds: (x, y) => ((x - 50) / 6) ** 2 + ((y - 53) / 4) ** 2 <= 1 && y > 54 },
    ],
  };
}

/**
 * The last triangle takes the next accent, so it never has the colour of the sofa.
 */
const room = (number: number): Scene => ({
  background: pick(walls, number),
  shapes: [
    rectangle(pick(woods, number), 0, 76, 100, 24),
    rectangle('#ffffff', 0, 73, 100, 3),
    rectangle('#ffffff', 58, 14, 30, 38),
    rectangle('#a9d6ee', 60, 17, 12.5, 32),
    rectangle('#a9d6ee', 73.5, 17, 12.5, 32),
    rectangle(pick(accents, number), 10, 52, 40, 22),
    rectangle(pick(accents, number), 7, 60, 46, 20),
    rectangle('#ffffff', 13, 56, 16, 11),
    rectangle('#ffffff', 31, 56, 16, 11),
    rectangle('#46525e', 20, 14, 20, 22),
    triangle(pick(accents, number + 1), 20, 40, 20, 36),
  ],
});

/**
 * The remainders draw tiles of 10 by 10 and leave gaps where the background shows. At 360 by 270
 * pixels, 0.6 across and 0.8 down both come to 2.16 pixels.
 */
const bathroom = (number: number): Scene => ({
  background: '#eef4f6',
  shapes: [
    { colour: pick(walls, number), holds: (x, y) => y > 45 && x % 10 < 9.4 && y % 10 < 9.2 },
    rectangle('#9aa7b0', 0, 86, 100, 14),
    rectangle('#ffffff', 25, 8, 30, 32),
    rectangle('#c7e2ec', 27, 10.5, 26, 27),
    rectangle('#ffffff', 20, 56, 40, 8),
    ellipse('#ffffff', 40, 63, 17, 11),
    rectangle('#dfe6ea', 36, 70, 8, 18),
    rectangle('#8b98a3', 38.5, 46, 3, 10),
    rectangle('#8b98a3', 38.5, 46, 9, 3),
    rectangle(pick(accents, number), 70, 52, 16, 28),
  ],
});

const garden = (number: number): Scene => ({
  background: '#bfe3f5',
  shapes: [
    ellipse('#f6c945', 82, 18, 7, 9),
    ellipse('#8cc079', 25, 92, 60, 38),
    ellipse('#6fab5e', 85, 98, 60, 34),
    rectangle('#fdf5e6', 34, 44, 30, 28),
    triangle(pick(accents, number), 29, 69, 24, 45),
    rectangle(pick(woods, number), 45, 54, 8, 18),
    rectangle('#8fc7e3', 37, 51, 5.5, 8),
    rectangle('#8fc7e3', 56, 51, 5.5, 8),
    rectangle('#7a5238', 13, 58, 3, 20),
    ellipse('#4f8f46', 14.5, 48, 10, 17),
    rectangle('#7a5238', 83, 62, 3, 16),
    ellipse('#3f7f3c', 84.5, 54, 8, 14),
  ],
});

/**
 * The pipes start at 56 and the casing, painted later, ends at 58, so no gap shows between them.
 */
const boiler = (number: number): Scene => ({
  background: pick(walls, number + 2),
  shapes: [
    rectangle('#c5ccd2', 0, 84, 100, 16),
    rectangle('#b56f3d', 38, 56, 3, 30),
    rectangle('#b56f3d', 48, 56, 3, 30),
    rectangle('#9aa7b0', 58, 56, 3, 30),
    rectangle('#9aa7b0', 46, 0, 8, 14),
    rectangle('#ffffff', 32, 12, 36, 46),
    rectangle('#e4e9ec', 32, 46, 36, 12),
    rectangle('#34414d', 42, 49, 16, 6),
    ellipse(pick(accents, number), 37, 52, 2, 2.6),
    ellipse('#5a6670', 63, 52, 2, 2.6),
    rectangle(pick(accents, number), 76, 68, 18, 16),
    rectangle('#34414d', 81, 64, 8, 4),
  ],
});

/**
 * The remainder chooses the scene and the quotient its colours: number 7 gives the boiler, 7 % 4 =
 * 3, with colour number 1.
 */
export const workScene = (number: number): Scene =>
  pick([room, bathroom, garden, boiler], number)(Math.floor(number / 4));

export const documentScene: Scene = {
  background: '#dfe5ec',
  shapes: [
    rectangle('#ffffff', 12, 8, 76, 84),
    rectangle('#2f7f86', 18, 16, 30, 6),
    ...[32, 40, 48, 56, 64].map((top) => rectangle('#b8c2cd', 18, top, top === 64 ? 36 : 64, 3)),
    rectangle('#5a6fb0', 62, 76, 18, 3),
  ],
};
