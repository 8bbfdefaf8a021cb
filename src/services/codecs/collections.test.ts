/*
 * Checks the collection codecs in both directions, and the lines that `reporter` makes of their
 * errors. In the tables the first cell names the case, and the others give the codec, its input
 * and the wanted outcome. The last test goes the whole way with a list of two kinds of maps.
 */
import { List, Map } from '../collections/immutable';
import { intersection, list, map, partial, record, strict } from './collections';
import { right } from './either';
import { reporter } from './reporter';
import { t } from './t';
import { nullable, optional, union, weakUnion } from './unions';

const id = { id: t.number };
const input = { id: 1, added: 2 };

// Two rows guard against raw input showing through. A `note` of 5 decodes to undefined, so its
// entry is deleted, though `map` starts from the raw input. In the last row `partial` carries
// `tags` as the raw array; being the very value of the input, it doesn't replace the list that the
// first codec decoded.
test.each([
  ['a map carries members that nobody declared', map(id), input, Map(input)],
  ['a strict map drops them', strict(id), input, Map({ id: 1 })],
  ['a partial map does without its members', partial(id), {}, Map()],
  ['an absent optional member leaves no entry', map({ note: optional(t.string) }), {}, Map()],
  ['a member decoded to nothing is not kept raw', map({ note: weakUnion([t.string], undefined) }), { note: 5 }, Map()],
  ['a missing member may have a fallback', strict({ status: weakUnion([], 'NEW') }), {}, Map({ status: 'NEW' })],
  ['a record decodes keys and values', record(t.string, list(t.number)), { a: [1] }, Map({ a: List([1]) })],
  [
    'an intersection merges, the later codec wins',
    intersection(map({ a: t.number }), strict({ a: weakUnion([], 9) })),
    { a: 1, b: 2 },
    Map({ a: 9, b: 2 }),
  ],
  [
    'an intersection keeps what one codec decodes and the next only carries',
    intersection(map({ tags: list(t.string) }), partial({ note: t.string })),
    { tags: ['a'] },
    Map({ tags: List(['a']) }),
  ],
])('%s', (_, codec, value, decoded) => {
  expect(codec.decode(value)).toEqual(right(decoded));
});

test('encoding gives back plain values of the declared members', () => {
  const codec = map({
    ...id,
    tags: list(strict({ name: t.string })),
    note: optional(t.string),
    seenAt: nullable(t.string),
  });
  // `note` is missing and `seenAt` is null on purpose: encoding leaves out undefined members but
  // keeps null.
  const value = { id: 1, tags: [{ name: 'a' }], seenAt: null };
  const decoded = codec.decode({ ...value, added: 2 });
  expect(decoded).toMatchObject({ _tag: 'Right' });
  // Narrows the type for the compiler; a failed decoding has already ended the test above.
  if (decoded._tag === 'Right') {
    expect(codec.is(decoded.right)).toBe(true);
    // The decoded map still carries `added`, but encoding goes through the declared members alone,
    // so it is gone here.
    expect(codec.encode(decoded.right)).toEqual(value);
  }
  expect(record(t.string, t.number).encode(Map({ a: 1 }))).toEqual({ a: 1 });
  // Each codec encodes the member it declares, `id` and `added`, and the results are put together.
  expect(intersection(map(id), map({ added: t.number })).encode(Map(input))).toEqual(input);
});

// The path is made of the keys on the way to the error, so a union or an intersection adds the
// index of its member: `name.0` is the first choice for `name`. In the record, `a` is a good key
// with a bad value and `b` a bad key with a good value, so each gives one line.
test.each([
  ['at the root', map(id), 'text', 'Expecting Map but got "text" instead.'],
  ['an array is no map', strict(id), [1], 'Expecting Map but got [1] instead.'],
  ['a missing member', map(id), {}, 'Expecting number at path id but got undefined instead.'],
  ['a wrong member of a partial map', partial(id), { id: 'x' }, 'Expecting number at path id but got "x" instead.'],
  ['an element', list(t.number), [1, 'x'], 'Expecting number at path 1 but got "x" instead.'],
  ['no list', list(t.number), {}, 'Expecting List<number> but got {} instead.'],
  [
    'every member of a union',
    strict({ name: nullable(t.string) }),
    { name: 5 },
    'Expecting string at path name.0 but got 5 instead.\nExpecting null at path name.1 but got 5 instead.',
  ],
  [
    'every failing key and value',
    record(t.literal('a'), t.number),
    { a: 'x', b: 1 },
    'Expecting number at path a but got "x" instead.\nExpecting "a" at path b but got "b" instead.',
  ],
  [
    'every part of an intersection',
    intersection(map(id), map({ name: t.string })),
    {},
    'Expecting number at path 0.id but got undefined instead.\nExpecting string at path 1.name but got undefined instead.',
  ],
])('reports %s', (_, codec, value, lines) => {
  expect(reporter(codec.decode(value))).toBe(lines);
});

test('a success has no report', () => {
  // Undefined and not an empty text, so that a caller can tell success by it.
  expect(reporter(map(id).decode(input))).toBeUndefined();
});

test('what a choice of maps has in common can be read, and a guard tells them apart', () => {
  const note = map({ kind: t.literal('note'), text: t.string });
  const rating = map({ kind: t.literal('rating'), stars: t.number });
  const entry = union(note, rating);
  // TypeScript doesn't narrow a union by what `get` returns, so the guard states the type itself.
  const isRating = (value: t.TypeOf<typeof entry>): value is t.TypeOf<typeof rating> => value.get('kind') === 'rating';
  const values = [
    { kind: 'note', text: 'a' },
    { kind: 'rating', stars: 5 },
  ];
  const entries = list(entry);
  const decoded = entries.decode(values);
  expect(decoded).toMatchObject({ _tag: 'Right' });
  if (decoded._tag !== 'Right') return;
  expect(decoded.right.map((value) => value.get('kind'))).toEqual(List(['note', 'rating']));
  expect(decoded.right.filter(isRating).map((value) => value.get('stars'))).toEqual(List([5]));
  // Each value has to find its own codec again. `is` of a `map` checks the declared members, so
  // the rating isn't taken for a note, whose encoding would drop `stars`.
  expect(entries.encode(decoded.right)).toEqual(values);
});
