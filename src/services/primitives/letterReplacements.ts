/**
 * Groups letters and signs under the character that replaces them, then turns the groups round
 * into a map with one entry per letter: "ß" leads to "s".
 */
const replacements = {
  '-': ',/:;_·',
  a: 'àáâãäåæāăą',
  c: 'çćč',
  d: 'ďđ',
  e: 'èéêëēėęě',
  g: 'ğǵ',
  h: 'ḧ',
  i: 'ìíîïīį',
  l: 'ł',
  m: 'ḿ',
  n: 'ñńňǹ',
  o: 'òóôõöøōőœ',
  p: 'ṕ',
  r: 'ŕř',
  s: 'ßśşšș',
  t: 'ťț',
  u: 'ùúûüūůűųǘ',
  w: 'ẃ',
  x: 'ẍ',
  y: 'ýÿ',
  z: 'źżž',
};

/** What a letter becomes in a slug. */
export const letterReplacements: ReadonlyMap<string, string> = new Map(
  Object.entries(replacements).flatMap(([replacement, letters]) =>
    Array.from(letters, (letter) => [letter, replacement] as const),
  ),
);
