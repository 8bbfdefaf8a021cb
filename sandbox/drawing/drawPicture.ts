import type { Drawing } from '../data/types/files.ts';
import { createPng } from './createPng.ts';
import { documentScene, personScene, workScene } from './scenes.ts';
import { paint } from './shapes.ts';

const scenes = { document: () => documentScene, person: personScene, work: workScene };

const drawn = new Map<string, Buffer>();

/** A small flat picture; the same drawing always looks the same. */
export function drawPicture({ motif, variant }: Drawing): Buffer {
  // More variants than these can't be told apart.
  const number = variant % 20;
  const id = `${motif}:${number}`;
  const known = drawn.get(id);
  if (known !== undefined) return known;
  const [width, height] = motif === 'work' ? [360, 270] : [240, 240];
  const { background, shapes } = scenes[motif](number);
  const picture = createPng(width, height, paint(width, height, background, shapes));
  drawn.set(id, picture);
  return picture;
}
