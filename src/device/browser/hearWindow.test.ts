/*
 * Posts hand-made message events to a bare event target and checks which of them reach the
 * callback.
 */
import { hearWindow } from './hearWindow';

test('a frame that shows no page yet is not taken for a message without a sender', () => {
  const page = new EventTarget();
  Object.assign(globalThis, {
    addEventListener: page.addEventListener.bind(page),
    removeEventListener: page.removeEventListener.bind(page),
  });
  const post = (source: unknown) =>
    page.dispatchEvent(Object.assign(new Event('message'), { data: 'text', origin: 'https://api.example', source }));
  const frame = {} as Window;
  let shown: Window | null = null;
  const onText = jest.fn();
  const stop = hearWindow(() => shown, onText);

  // The speaker is still null here and so equals this null source; only the check that a source
  // exists turns the message away.
  post(null);
  post(frame);
  shown = frame;
  post(frame);
  stop();
  post(frame);

  expect(onText.mock.calls).toEqual([['text', 'https://api.example']]);
});
