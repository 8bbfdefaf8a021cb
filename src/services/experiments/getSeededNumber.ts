/** The key stream of RC4, without its first 256 bytes, which tell too much of the key. */
const createKeyStream = (key: readonly number[]): (() => number) => {
  const state = Array.from({ length: 256 }, (_, index) => index);
  const at = (index: number) => state[index & 255] ?? 0;
  const swap = (a: number, b: number) => {
    [state[a], state[b]] = [at(b), at(a)];
  };
  let i = 0;
  let j = 0;
  for (i = 0; i < 256; i++) {
    j = (j + at(i) + (key[i % key.length] ?? 0)) & 255;
    swap(i, j);
  }
  i = 0;
  j = 0;
  const next = () => {
    i = (i + 1) & 255;
    j = (j + at(i)) & 255;
    swap(i, j);
    return at(at(i) + at(j));
  };
  for (let dropped = 0; dropped < 256; dropped++) next();
  return next;
};

/** The seed's character codes; those of a seed longer than the key are mixed into its beginning. */
const createKey = (seed: string): number[] => {
  const key: number[] = [];
  let mixed = 0;
  for (let position = 0; position < seed.length; position++) {
    mixed ^= 19 * (key[position & 255] ?? 0);
    key[position & 255] = (mixed + seed.charCodeAt(position)) & 255;
  }
  return key;
};

/**
 * A number from 0 up to 1 that depends on the seed alone. Every version of the app must get the same one, or users would
 * change sides in the middle of an experiment.
 */
export const getSeededNumber = (seed: string): number => {
  const next = createKeyStream(createKey(seed));
  let numerator = 0;
  for (let byte = 0; byte < 6; byte++) numerator = numerator * 256 + next();
  let denominator = 256 ** 6;
  let extra = 0;
  while (numerator < 2 ** 52) {
    numerator = (numerator + extra) * 256;
    denominator *= 256;
    extra = next();
  }
  while (numerator >= 2 ** 53) {
    numerator /= 2;
    denominator /= 2;
    extra >>>= 1;
  }
  return (numerator + extra) / denominator;
};
