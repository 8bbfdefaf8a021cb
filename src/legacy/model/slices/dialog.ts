/*
 * Holds at most one dialog: its id, a loading flag and its current and previous step. The action
 * creators fill in defaults and name a dialog by id, and the reducer drops what is meant for a
 * dialog other than the open one. A dialog must therefore be open before its step or loading flag
 * can be set, and closing it discards both.
 */
import { Map as ImmutableMap, type MapOf } from 'immutable';
import { createReducer } from '../createReducer';

export const DIALOG_STATE_SET = 'DIALOG_STATE_SET';
export const DIALOG_CURRENT_STEP_SET = 'DIALOG_CURRENT_STEP_SET';
export const DIALOG_PREVIOUS_STEP_SET = 'DIALOG_PREVIOUS_STEP_SET';
export const DIALOG_LOAD_SET = 'DIALOG_LOAD_SET';

/** The one open dialog of the older screens; an empty map while none is open. */
export type DialogState = MapOf<{
  id?: string;
  loading?: boolean;
  step?: MapOf<{ current: string; previous?: string }>;
}>;

type Opening = { id: string; loading: boolean; open: boolean; step: string };
type Step = { id: string; step: string };
type Loading = { id: string; loading: boolean };

export const setDialogState = ({
  id,
  loading = false,
  open,
  step = '',
}: Pick<Opening, 'id' | 'open'> & Partial<Opening>) => ({
  type: DIALOG_STATE_SET,
  payload: { id, loading, open, step },
});
export const setDialogCurrentStep = ({ id, step }: Step) => ({ type: DIALOG_CURRENT_STEP_SET, payload: { id, step } });
export const setDialogPreviousStep = ({ id, step }: Step) => ({
  type: DIALOG_PREVIOUS_STEP_SET,
  payload: { id, step },
});
export const setDialogLoading = ({ id, loading }: Loading) => ({ type: DIALOG_LOAD_SET, payload: { id, loading } });

const closed = ImmutableMap() as DialogState;

/**
 * The empty map has no id, so no string matches it while everything is closed.
 */
const isOpen = (dialog: DialogState, id: string): boolean => dialog.get('id') === id;

/** A second dialog opens only after the first has closed. */
export const dialogReducer = createReducer(closed, {
  [DIALOG_STATE_SET]: (dialog, { id, loading, open, step }: Opening) => {
    // Opening again, even under the same id, falls through to the last return and so keeps the
    // step and the loading flag already reached.
    if (open && dialog.isEmpty()) {
      return ImmutableMap({ id, loading, step: ImmutableMap({ current: step }) }) as DialogState;
    }
    return !open && isOpen(dialog, id) ? closed : dialog;
  },
  // The new step map has no previous entry, so a screen that wants one must send it after the
  // current step, not before.
  [DIALOG_CURRENT_STEP_SET]: (dialog, { id, step }: Step) =>
    isOpen(dialog, id) ? dialog.set('step', ImmutableMap({ current: step })) : dialog,
  // Writes beside the current step and leaves that as it is.
  [DIALOG_PREVIOUS_STEP_SET]: (dialog, { id, step }: Step) =>
    isOpen(dialog, id) ? dialog.setIn(['step', 'previous'], step) : dialog,
  [DIALOG_LOAD_SET]: (dialog, { id, loading }: Loading) =>
    isOpen(dialog, id) ? dialog.set('loading', loading) : dialog,
});
