/*
 * Checks the order in which listeners hear Escape, and that one answering true ends the round.
 */
import { backButton } from './index.web';

test('Escape asks the latest listener first, and goes on until one has dealt with it', () => {
  const page = new EventTarget();
  // Bound, because the method needs its own event target as receiver.
  Object.assign(globalThis, { addEventListener: page.addEventListener.bind(page) });
  const press = (key: string) => page.dispatchEvent(Object.assign(new Event('keyup'), { key }));
  const asked: string[] = [];
  // `push` returns the new length, so the comparison holds and `answer` decides.
  const listen = (name: string, answer: boolean) => backButton.listen(() => asked.push(name) > 0 && answer);

  listen('outer', true);
  const stop = listen('middle', true);
  listen('inner', false);
  press('Enter');
  press('Escape');
  stop();
  press('Escape');

  expect(asked).toEqual(['inner', 'middle', 'inner', 'outer']);
});
