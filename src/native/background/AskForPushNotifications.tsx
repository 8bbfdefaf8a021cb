/*
 * Opens the dialog on mount if the user has neither chosen nor been prompted, and closes it once
 * the answer has been dealt with. PushNotificationsHoC hands in both flags, the loading state and
 * the two answers.
 */
import { useEffect, useEffectEvent } from 'react';
import { dialogIds } from '@/legacy/model/slices/dialogVocabulary';
import { AllowPushNotificationsDialog } from '@/legacy/shell/background/AllowPushNotificationsDialog';
import { PushNotificationsHoC, type PushNotificationsProps } from '@/legacy/shell/background/PushNotificationsHoC';
import { useDialogs } from '@/legacy/ui/dialogs/useDialogs';

const id = dialogIds.ASK_FOR_PUSH_NOTIFICATIONS;

/** Asks every user of an iPhone once, as long as the system can still ask. Android counts as having asked. */
export const AskForPushNotifications = PushNotificationsHoC((props: PushNotificationsProps) => {
  const { closeDialog, openDialog } = useDialogs();
  const ask = useEffectEvent(() => {
    if (!props.userHasChosenPushNotifications && !props.hasPrompted) openDialog(id);
  });
  // Being an effect event, ask reads the current props without being a dependency, so later
  // changes of the flags don't open the dialog anew.
  useEffect(() => ask(), []);

  const closeAfter = (answer: () => Promise<void>) => async () => {
    // The dialog closes only after the answer has resolved; until then it stays.
    await answer();
    closeDialog(id);
  };
  return (
    <AllowPushNotificationsDialog
      dialogId={id}
      disabled={props.loading}
      onAllow={closeAfter(props.onAllowPushNotifications)}
      onNotAllow={closeAfter(props.onNotAllowPushNotifications)}
    />
  );
});
AskForPushNotifications.displayName = 'AskForPushNotifications';
