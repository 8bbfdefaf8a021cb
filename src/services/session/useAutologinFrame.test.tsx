/*
 * Plays the hidden page's part against the hook. `authorize` mounts a screen, starts an
 * authorization and hands the props of the drawn frame to a script that each test brings. The
 * script sends messages, reports a load error or moves the clock, and the helper then gives the
 * outcome, the address that was opened and the number of frames still drawn.
 */
import { act, render } from '@testing-library/react-native';
import { webFrameFake } from '@/device/web-frame/fake';
import type { WebFrameProps } from '@/device/web-frame/types';
import { left, right } from '../codecs/either';
import { getAuthorizationOrigin } from './getAuthorizationOrigin';
import { useAutologinFrame } from './useAutologinFrame';

const origin = getAuthorizationOrigin('IT');
const state = { keep_legacy_session: '0' };
const answer = { code: 'code-1', id_token: 'id-1' };

/** Starts an authorization and lets the hidden page do what the test says. */
const authorize = async (play: (page: WebFrameProps | undefined) => void) => {
  let start: ReturnType<typeof useAutologinFrame>[1] | undefined;
  const Screen = () => {
    const [frame, authorizeWith] = useAutologinFrame({
      country: 'IT',
      responseType: 'id_token code',
      scope: 'openid+offline',
      state,
    });
    start = authorizeWith;
    return frame;
  };
  await render(<Screen />);
  const outcome = jest.fn();
  await act(async () => {
    // Not awaited: the promise settles only after the page's part is played below, so waiting here
    // would last until the timeout.
    start?.('altk-1').then(outcome);
  });
  // Taken before the script runs, because the frame is gone once the authorization ends and the
  // address is still wanted.
  const page = webFrameFake.frames[0]?.current;
  await act(async () => play(page));
  return { frames: webFrameFake.frames.length, outcome: outcome.mock.lastCall?.[0], url: page?.url ?? '' };
};

const say = (message: unknown, from = origin) => ({
  origin: from,
  text: typeof message === 'string' ? message : JSON.stringify(message),
});

it('takes the answer of the page that it opened, and of no other', async () => {
  const { frames, outcome, url } = await authorize((page) => {
    // The first three messages must leave the authorization waiting: a foreign origin, a text that
    // can't be parsed, a record that is no answer. The fourth ends it, and the late error finds
    // the promise already settled.
    page?.onMessage?.(say({ code: 'forged', id_token: 'forged' }, 'https://elsewhere.example'));
    page?.onMessage?.(say('no JSON'));
    page?.onMessage?.(say({ status: 'ok' }));
    page?.onMessage?.(say(answer));
    page?.onMessage?.(say({ error: 'too_late' }));
  });
  expect(outcome).toEqual(right({ code: 'code-1', idToken: 'id-1', responseType: 'id_token code', state }));
  expect(frames).toBe(0);
  const sent = new URL(url).searchParams;
  expect(sent.get('redirect_uri')).toBe(`${origin}/authentication/proxy`);
  expect(JSON.parse(sent.get('state') ?? '')).toEqual({ ...state, altk: 'altk-1', target: 'webview' });
});

it.each<[error: string, play: (page: WebFrameProps | undefined) => void]>([
  ['user_not_found', (page) => page?.onMessage?.(say({ error: 'user_not_found' }))],
  ['response_type_mismatch', (page) => page?.onMessage?.(say({ code: 'code-1' }))],
  ['autologin_frame_load_failed', (page) => page?.onError?.('no connection')],
])('ends with %s', async (error, play) => {
  expect(await authorize(play)).toMatchObject({ frames: 0, outcome: left({ error, state }) });
});

it('gives up after half a minute', async () => {
  jest.useFakeTimers();
  // The clock is faked before the hook sets its timer, and moves by exactly the default timeout.
  const { frames, outcome } = await authorize(() => jest.advanceTimersByTime(30_000));
  jest.useRealTimers();
  expect({ frames, outcome }).toEqual({ frames: 0, outcome: left({ error: 'autologin_frame_timed_out', state }) });
});
