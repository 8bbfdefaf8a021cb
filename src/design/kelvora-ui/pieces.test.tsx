/*
 * Tests small pieces of the design: initials, the share of a progress bar and the spoken names of
 * action bar buttons.
 */
import { render, screen } from '@testing-library/react-native';
import { shareOf } from '../shared/ProgressBar';
import { ActionBar } from './ActionBar';
import { initialsOf } from './Avatar';
import { Back24Bolder, Credits24 } from './icons';

// Three words give the initials of the first two, and a name without letters gives none.
test.each([
  ['Mario Rossi', 'MR'],
  ['anna', 'A'],
  ['Enzo Di Pietro', 'ED'],
  ['24/7', ''],
])('initials of %s', (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});

// With a `min`, (15 - 10) / (20 - 10) = 0.5. An empty range gives 0, and a value past the end
// stays at 1.
test.each([
  [{ value: 3, max: 4 }, 0.75],
  [{ value: 15, min: 10, max: 20 }, 0.5],
  [{ value: 1, max: 0 }, 0],
  [{ value: 120 }, 1],
])('%j of a progress bar', (range, share) => {
  expect(shareOf(range)).toBe(share);
});

// The back button has no label here, so its name has to come from a default.
test('buttons of the action bar say what they do', async () => {
  const Back = () => <ActionBar.OneSlotButton Icon={Back24Bolder} />;
  const Credits = () => <ActionBar.OneSlotButton Icon={Credits24} label="Crediti" />;
  await render(<ActionBar kind="1:4:1" Slot1={Back} Slot3={Credits} />);
  expect(screen.getByRole('button', { name: 'Indietro' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Crediti' })).toBeOnTheScreen();
});
