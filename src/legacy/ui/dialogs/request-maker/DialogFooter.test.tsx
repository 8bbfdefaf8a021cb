/*
 * Checks which buttons the footer draws, by experiment group and window width. The group is
 * assigned and the window's size stored before rendering, since the footer reads both as it draws.
 * The render functions pass the properties they get on to the toolkit's button, as real callers
 * would.
 */
import { render, screen } from '@testing-library/react-native';
import { Button } from '@/design/ui-toolkit/Button';
import { Map as ImmutableMap } from '@/services/collections/immutable';
import { setAssignedExperiments } from '../../../experiments/assignment';
import { createStore } from '../../../model/createStore';
import { setSize } from '../../../model/slices/layout';
import { StoreProvider } from '../../../model/storeBindings';
import { DialogFooter } from './DialogFooter';

const texts = { back: 'Indietro', forward: 'Avanti' };
const back = {
  renderBackButton: (props: object) => (
    <Button kind="tertiary" {...props}>
      {texts.back}
    </Button>
  ),
};
const forward = {
  renderForwardButton: (props: object) => (
    <Button kind="primary" {...props}>
      {texts.forward}
    </Button>
  ),
};

// The control group gets no buttons even when both are passed. At 360 the back button is dropped,
// so a footer with that one alone ends up empty.
test.each([
  ['control', 700, { ...back, ...forward }, []],
  ['variant', 700, { ...back, ...forward }, ['Indietro', 'Avanti']],
  ['variant', 360, { ...back, ...forward }, ['Avanti']],
  ['variant', 700, back, ['Indietro']],
  ['variant', 360, back, []],
])('in the group %s on a window %i wide', async (group, width, buttons, expected) => {
  setAssignedExperiments(ImmutableMap({ 'consumer-request-maker-mario': group }));
  const store = createStore({ appName: 'Test' });
  await store.dispatch(setSize({ screenHeight: 800, screenWidth: width, windowHeight: 800, windowWidth: width }));
  await render(
    <StoreProvider store={store}>
      <DialogFooter {...buttons} />
    </StoreProvider>,
  );
  // The count comes first, so a button that is drawn but not expected fails too.
  expect(screen.queryAllByRole('button')).toHaveLength(expected.length);
  for (const text of expected) expect(screen.getByRole('button', { name: text })).toBeOnTheScreen();
});
