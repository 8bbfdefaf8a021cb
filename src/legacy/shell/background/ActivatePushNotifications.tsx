import { noop } from '@/services/primitives/noop';
import { dialogIds } from '../../model/slices/dialogVocabulary';
import { PrimaryButton } from '../../ui/buttons/buttons';
import { useDialogs } from '../../ui/dialogs/useDialogs';
import { Column } from '../../ui/layout/boxes';
import { deviceAppSettingsUrls, navigateToDeviceSettings } from '../../ui/system/navigateToDeviceSettings';
import { TranslatedLead } from '../../ui/typography/translatedTexts';
import { AllowPushNotificationsDialog } from './AllowPushNotificationsDialog';
import { AppStateListener } from './AppStateListener';
import { PushNotificationsHoC, type PushNotificationsProps } from './PushNotificationsHoC';

const id = dialogIds.ACTIVATE_PUSH_NOTIFICATIONS;

/** The way to get push messages after all, for the settings. Shows nothing while they are allowed. */
export const ActivatePushNotifications = PushNotificationsHoC((props: PushNotificationsProps) => {
  const { closeDialog, openDialog } = useDialogs();

  const allow = async () => {
    // The system won't ask again. The question stays, so that whoever comes back from the settings finds their place.
    if (props.hasPrompted) return navigateToDeviceSettings(deviceAppSettingsUrls.PUSH_NOTIFICATIONS).catch(noop);
    await props.onAllowPushNotifications();
    closeDialog(id);
  };
  const refuse = async () => {
    await props.onNotAllowPushNotifications();
    closeDialog(id);
  };
  return (
    <>
      <AppStateListener onActiveFromBackground={props.onPermissionSubscriptionState} />
      {props.notificationsDisabled && (
        <Column align="flex-start" grow={0} shrink={0}>
          <PrimaryButton onClick={() => openDialog(id)} type="button">
            <TranslatedLead translationId="domain.notifications.activate" />
          </PrimaryButton>
          <AllowPushNotificationsDialog dialogId={id} disabled={props.loading} onAllow={allow} onNotAllow={refuse} />
        </Column>
      )}
    </>
  );
});
