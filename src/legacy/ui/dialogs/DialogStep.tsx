import { type PropsWithChildren, useEffect } from 'react';
import { useSelector } from '../../model/storeBindings';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { dialogSelector } from './dialogSelector';
import { useDialogs } from './useDialogs';

type Props = PropsWithChildren<{
  name: string;
  /** The step to which the back arrow leads from this one. Without it there is no arrow. */
  previous?: string;
}>;

const selectDialog = dialogSelector();

/** Holds what a dialog shows while its current step is the one of this name. */
export const DialogStep = DisplayNameHoC('DialogStep')(({ children, name, previous }: Props) => {
  const id = useSelector((state) => selectDialog(state).get('id'));
  const isCurrentStep = useSelector((state) => selectDialog(state).get('step')?.get('current') === name);
  const { setDialogPreviousStep } = useDialogs();
  useEffect(() => {
    if (id && isCurrentStep && previous) setDialogPreviousStep(id, previous);
  }, [id, isCurrentStep, previous, setDialogPreviousStep]);
  return isCurrentStep ? children : null;
});
