/*
 * Feeds lists of actions through the dialog reducer and compares the final state. Each row of the
 * table gives a title, the actions in order and the expected plain object.
 */
import { dialogReducer, setDialogCurrentStep, setDialogLoading, setDialogPreviousStep, setDialogState } from './dialog';

/**
 * Without a step nothing is spread, so the key is absent and the default of setDialogState
 * applies.
 */
const open = (id: string, step?: string) => setDialogState({ id, open: true, ...(step && { step }) });
const close = (id: string) => setDialogState({ id, open: false });
/**
 * The first action meets an undefined state, for which the reducer uses its initial one. An empty
 * list of actions would give undefined, hence the fallback with an action that no handler knows.
 */
const run = (...actions: { type: string }[]) =>
  actions.reduce(dialogReducer, undefined) ?? dialogReducer(undefined, { type: '' });

/**
 * The loading flag and the empty step come from the defaults of setDialogState.
 */
const tutorial = { id: 'TUTORIAL', loading: false, step: { current: '' } };

it.each([
  ['opens without a step', [open('TUTORIAL')], tutorial],
  ['closes', [open('TUTORIAL'), close('TUTORIAL')], {}],
  ['ignores a second dialog', [open('TUTORIAL'), open('ASK_REVIEW'), close('ASK_REVIEW')], tutorial],
  [
    'keeps its step and loading flag when opened again',
    [open('A', 'first'), setDialogLoading({ id: 'A', loading: true }), open('A')],
    { id: 'A', loading: true, step: { current: 'first' } },
  ],
  [
    'remembers the previous step until the next one',
    [
      open('A', 'first'),
      setDialogPreviousStep({ id: 'A', step: 'old' }),
      setDialogCurrentStep({ id: 'A', step: 'second' }),
      setDialogPreviousStep({ id: 'A', step: 'first' }),
    ],
    { id: 'A', loading: false, step: { current: 'second', previous: 'first' } },
  ],
  [
    'listens to its own id only',
    [
      open('TUTORIAL'),
      setDialogCurrentStep({ id: 'A', step: 'x' }),
      setDialogPreviousStep({ id: 'A', step: 'x' }),
      setDialogLoading({ id: 'A', loading: true }),
    ],
    tutorial,
  ],
])('%s', (_, actions, expected) => {
  expect(run(...actions).toJS()).toEqual(expected);
});
