/*
 * Asks two questions before the first can be drawn, and checks that neither promise is left
 * hanging.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { actionSheet } from './index';

test('every question gets its answer, also one that a second tap replaces', async () => {
  let show = (_labels: string[]): Promise<number> => Promise.reject(new Error('not drawn yet'));
  // Hooks work only inside a component, so this one hands the function out to the test.
  const Screen = () => {
    const ask = actionSheet.useShow();
    show = (labels) => ask({ cancelIndex: 0, labels });
    return null;
  };
  const view = await render(
    <actionSheet.Provider>
      <Screen />
    </actionSheet.Provider>,
  );
  const answers: Array<Promise<number>> = [];
  await act(() => {
    answers.push(show(['Annulla', 'Foto']), show(['Annulla', 'Video']));
  });
  // The second question pushed out the first, which therefore gets its `cancelIndex`, 0.
  expect(await answers[0]).toBe(0);

  await fireEvent.press(await view.findByRole('button', { name: 'Video' }));
  expect(await answers[1]).toBe(1);
  expect(view.queryByRole('button')).toBeNull();
});
