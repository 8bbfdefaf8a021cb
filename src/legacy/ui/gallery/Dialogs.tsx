/*
 * Offers a button for each sample dialog: a plain and a red confirmation, a dialog in two steps
 * that loads first, and several sheets built on the template dialog. `Dialogs` goes through the
 * `dialogs` table, draws each dialog next to its button and opens it by id through `useDialogs`.
 * The button knows only the table key, so that key and the `id` prop of the dialog have to be the
 * same string.
 */
import { Fragment, useEffect, useEffectEvent } from 'react';
import { DefaultButton, PrimaryButton, SecondaryButton } from '../buttons/buttons';
import { ConfirmDialog } from '../dialogs/ConfirmDialog';
import { Dialog, type ManagerProps } from '../dialogs/Dialog';
import { DialogStep } from '../dialogs/DialogStep';
import { DialogToolbar } from '../dialogs/DialogToolbar';
import { DialogSubtitle, DialogTitle } from '../dialogs/dialogTexts';
import { DialogActionsBorderless, DialogBodyScrollable, DialogBodyStatic } from '../dialogs/sections';
import { Dialog as TemplateDialog } from '../dialogs/template/Dialog';
import { DialogActions, DialogSafeArea, DialogScrollView } from '../dialogs/template/regions';
import {
  DialogToolbarRight,
  DialogToolbarRightButton,
  DialogToolbar as TemplateToolbar,
} from '../dialogs/template/toolbar';
import { useDialogs } from '../dialogs/useDialogs';
import { Divider } from '../layout/Divider';
import { Padding } from '../layout/Padding';
import { useToasts } from '../toasts/useToasts';
import { Body } from '../typography/texts';
import { TranslatedBody } from '../typography/translatedTexts';
import { Specimen } from './Specimen';

const title = 'spa.pages.settings.cardsAndPayments.autorecharge.confirmDeactivation.title';
const subtitle = 'spa.pages.settings.cardsAndPayments.autorecharge.not.active.description';
/**
 * The numbers 1 to 24, drawn one to a paragraph as filler for long bodies. The index starts at 0,
 * hence the + 1.
 */
const paragraphs = Array.from({ length: 24 }, (_, index) => index + 1);

/**
 * Completes the translation id: 'skip' becomes 'global.actions.skip'. Any string is accepted, so
 * the compiler doesn't notice an action that has no translation.
 */
const label = (action: string) => <TranslatedBody translationId={`global.actions.${action}`} />;

/**
 * `isRed` switches two things together, the alert look and the subfooter; for the plain variant
 * the subfooter is `false`, which React draws as nothing. Of the two handlers here only `onCancel`
 * asks for the dialog to be closed, while `onOk` just adds a toast.
 */
const Confirmation = ({ id, isRed }: { id: string; isRed: boolean }) => {
  const { closeDialog } = useDialogs();
  const { addSuccessToast } = useToasts();
  return (
    <ConfirmDialog
      alert={isRed}
      contentLabel={title}
      id={id}
      onCancel={() => closeDialog(id)}
      onOk={() => addSuccessToast({ message: 'toasts.phones.change.success.generic' })}
      subfooter={isRed && label('contactSupport')}
    >
      <DialogTitle translationId={title} />
      <DialogSubtitle translationId={subtitle} />
    </ConfirmDialog>
  );
};

/** Lets the dialog load for a second and then chooses its step. */
const Manager = ({ id, setDialogCurrentStep, setDialogLoading, unsetDialogLoading }: ManagerProps) => {
  // An effect event reads the latest props without being a dependency. The effect below can
  // therefore keep its empty list, and a new render doesn't start the loading again.
  const start = useEffectEvent(() => {
    setDialogLoading(id);
    // The handle is returned so that the effect can cancel the timer.
    return setTimeout(() => {
      // The step is chosen before the loading ends, so there is already one to show when the
      // loader goes.
      setDialogCurrentStep(id, 'FIRST');
      unsetDialogLoading(id);
    }, 1000);
  });
  useEffect(() => {
    const timer = start();
    // Without this, a manager that unmounts within the second would still change the step and the
    // loading state of its dialog afterwards.
    return () => clearTimeout(timer);
  }, []);
  return null;
};

/**
 * The names of the steps have to match what is passed to `setDialogCurrentStep`: `Manager` chooses
 * 'FIRST' after loading, and the button in that step chooses 'SECOND'.
 */
const Steps = ({ id }: { id: string }) => {
  const { setDialogCurrentStep } = useDialogs();
  return (
    <Dialog fixedHeight id={id} Manager={Manager}>
      <DialogToolbar id={id} />
      <DialogStep name="FIRST">
        <DialogBodyScrollable withBottomPadding={false}>
          <DialogTitle translationId={title} />
          {paragraphs.map((number) => (
            <Body key={number}>{number}</Body>
          ))}
        </DialogBodyScrollable>
        <DialogActionsBorderless>
          <PrimaryButton onClick={() => setDialogCurrentStep(id, 'SECOND')}>{label('forward')}</PrimaryButton>
        </DialogActionsBorderless>
      </DialogStep>
      <DialogStep name="SECOND" previous="FIRST">
        <DialogBodyStatic>
          <DialogSubtitle translationId={subtitle} />
        </DialogBodyStatic>
      </DialogStep>
    </Dialog>
  );
};

type SheetProps = { fullScreen?: boolean; id: string; isLong?: boolean; isStrict?: boolean };

/**
 * `isStrict` turns off both `animated` and `dismissable`; when it is left out, `!undefined` makes
 * both true. The toolbar and the actions stand outside the scroll view, so with `isLong` the 24
 * paragraphs scroll between them.
 */
const Sheet = ({ fullScreen, id, isLong, isStrict }: SheetProps) => (
  <TemplateDialog animated={!isStrict} dismissable={!isStrict} distanceFromTop={48} fullScreen={fullScreen} id={id}>
    <DialogSafeArea>
      <Padding grow={0} paddingBottom={12} paddingTop={12} shrink={0}>
        <TemplateToolbar>
          <DialogToolbarRight>
            <DialogToolbarRightButton dialogId={id} />
          </DialogToolbarRight>
        </TemplateToolbar>
      </Padding>
      <Divider />
      <DialogScrollView>
        <DialogTitle translationId={title} />
        {isLong ? (
          paragraphs.map((number) => <Body key={number}>{number}</Body>)
        ) : (
          <DialogSubtitle translationId={subtitle} />
        )}
      </DialogScrollView>
      <DialogActions>
        <SecondaryButton>{label('skip')}</SecondaryButton>
      </DialogActions>
    </DialogSafeArea>
  </TemplateDialog>
);

/**
 * These elements are created once, when the module loads, but their components don't run until
 * `Dialogs` renders them.
 */
const dialogs = {
  confirmation: <Confirmation id="confirmation" isRed={false} />,
  redConfirmation: <Confirmation id="redConfirmation" isRed />,
  steps: <Steps id="steps" />,
  sheet: <Sheet id="sheet" />,
  strictSheet: <Sheet id="strictSheet" isStrict />,
  longSheet: <Sheet id="longSheet" isLong />,
  fullSheet: <Sheet fullScreen id="fullSheet" />,
};

export const Dialogs = () => {
  const { openDialog } = useDialogs();
  // Every dialog is rendered along with its button and not only upon opening. A press merely calls
  // `openDialog`, and showing itself is left to the dialog. The fragment carries the key for the
  // pair.
  return (
    <Specimen title="Dialogs">
      {Object.entries(dialogs).map(([id, dialog]) => (
        <Fragment key={id}>
          <DefaultButton onClick={() => openDialog(id)}>
            <Body>{id}</Body>
          </DefaultButton>
          {dialog}
        </Fragment>
      ))}
    </Specimen>
  );
};
