/*
 * Tries the text codecs and the weak union on good and broken input, and some of them in the other
 * direction too. `messages` gives the codecs' own error messages, and `token` builds the input for
 * `jwtPayload`.
 */
import { btoa } from '../primitives/text';
import { isLeft, right } from './either';
import { t } from './t';
import { jwtPayload, notEmptyString, separatedValues } from './texts';
import { weakUnion } from './unions';

const messages = (codec: t.Mixed, input: unknown) => {
  const result = codec.decode(input);
  // A success gives a word instead of a list, so it can't pass for an empty list of errors.
  return isLeft(result) ? result.left.map(({ message }) => message) : 'decoded';
};

/**
 * Tokens use the URL alphabet without padding, so the output of `btoa` is changed to that. The
 * header needn't be readable here.
 */
const token = (payload: string) =>
  `header.${btoa(payload).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '')}`;

test('reads the payload of a token', () => {
  const user = jwtPayload({ name: t.string });
  // `sub` isn't declared and is dropped.
  expect(user.decode(token('{"name":"Zoë ☂ ÿÿ>>??","sub":"1"}'))).toEqual(right({ name: 'Zoë ☂ ÿÿ>>??' }));
  // Encoding gives the payload section alone, in plain base64, and not a whole token.
  expect(user.encode({ name: 'a' })).toBe(btoa('{"name":"a"}'));
  expect(messages(user, 5)).toEqual(['JWT token must be a string']);
  expect(messages(user, 'abc')).toEqual(['Payload section is required.']);
  expect(messages(user, 'a..b')).toEqual(['Payload section is required.']);
  // In turn: JSON that is cut short, characters outside the alphabet, five characters, which is no
  // possible length for base64, and a member of the wrong type.
  for (const broken of [token('{'), 'a.%%%%', 'a.abcde', token('{"name":1}')])
    expect(isLeft(user.decode(broken))).toBe(true);
});

test('tells empty texts from others', () => {
  // Blanks alone count as empty, but those around a text are kept.
  expect(notEmptyString.decode(' x ')).toEqual(right(' x '));
  expect(messages(notEmptyString, '   ')).toEqual(['This field cannot be empty']);
});

test('separates values', () => {
  // The empty piece between the commas is dropped, while the blank before `b` stays.
  expect(separatedValues(',').decode('a,, b')).toEqual(right(['a', ' b']));
  expect(separatedValues(',').encode(['a', 'b'])).toBe('a,b');
  expect(messages(separatedValues(','), 5)).toEqual(['The value "5" should be a string']);
  // An object without a prototype can't be turned into a string directly; that would throw instead
  // of giving a message.
  expect(messages(separatedValues(','), Object.create(null))).toEqual(['The value "{}" should be a string']);
});

test('a weak union falls back on what it does not know, null included', () => {
  const status = weakUnion([t.literal('ACTIVE'), t.null], 'UNKNOWN');
  // Null comes through because `t.null` is among the choices; undefined isn't, so it gets the
  // fallback.
  expect(['ACTIVE', 'FOO', 7, null, undefined].map((value) => status.decode(value))).toEqual(
    ['ACTIVE', 'UNKNOWN', 'UNKNOWN', null, 'UNKNOWN'].map(right),
  );
});
