/*
 * Checks that the login state survives its encoding, and that unusable input yields a complaint
 * instead of an exception.
 */
import { isRight } from '../codecs/either';
import { pathReporter } from '../codecs/reporter';
import { oauth2StateCodec } from './OAuth2State';

const decode = (input: unknown) => {
  const state = oauth2StateCodec.decode(input);
  return isRight(state) ? state.right : pathReporter(state.left);
};

it('reads a state that was decoded once before, or not yet', () => {
  // Plain JSON is tried before unescaping; otherwise "100%25" would come back as "100%". The
  // unknown field `own` has to survive too.
  const state = { final_redirect_uri: 'L2E=', own: { of: 'the server' }, origin: '100%25 "sure"' };
  expect(decode(oauth2StateCodec.encode(state))).toEqual(state);
  expect(decode(JSON.stringify(state))).toEqual(state);
});

// "%E0%A4%A" is a cut-off escape: unescaping fails, nothing is left to parse, and the codec
// refuses.
it.each([
  [undefined, 'OAuth2 `state` query param must be a string.'],
  ['', 'OAuth2 `state` query param must have a value.'],
  ['{"platform":"web"}', expect.stringContaining('platform')],
  ['{"application_context":"browser"}', expect.stringContaining('application_context')],
  ['%E0%A4%A', expect.any(String)],
  ['no JSON', expect.any(String)],
  ['null', expect.any(String)],
])('refuses %p', (input, complaint) => {
  expect(decode(input)).toEqual(complaint);
});
