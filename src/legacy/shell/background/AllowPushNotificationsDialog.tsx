/*
 * Puts the push question to the user and passes the answer on: one button calls `onAllow`, while
 * the other button and dismissing the dialog both call `onNotAllow`. Nothing is stored, requested
 * or closed here; `ActivatePushNotifications` does that in its handlers. The title depends on the
 * user's role, the rest of the wording doesn't.
 */
import { Button } from '@/design/kelvora-ui/Button';
import { Flex } from '@/design/kelvora-ui/Flex';
import { ScrollView } from '@/design/kelvora-ui/ScrollView';
import { Text } from '@/design/kelvora-ui/Text';
import { isMeCustomer } from '../../model/meSelector';
import { roleSelector } from '../../model/roleSelector';
import { useSelector } from '../../model/storeBindings';
import { NotificationInfoIllustration } from '../../svg/illustrations/NotificationInfoIllustration';
import { Dialog } from '../../ui/dialogs/template/Dialog';
import { DialogSafeArea } from '../../ui/dialogs/template/regions';
import { Translation } from '../../ui/typography/Translation';

type Props = {
  /**
   * The same id that the caller gives to `openDialog` and `closeDialog`.
   */
  dialogId: string;
  disabled: boolean;
  /**
   * May leave the dialog open: once the system has been asked, `ActivatePushNotifications` opens
   * the device's settings and doesn't close it.
   */
  onAllow: () => void;
  /** Closing the dialog is a no as well. */
  onNotAllow: () => void;
};

const selectRole = roleSelector();

const padding = { paddingBottom: 16, paddingHorizontal: 24, paddingTop: 24 };

/** Asks in the app's own words first: the system asks only once. */
export function AllowPushNotificationsDialog({ dialogId, disabled, onAllow, onNotAllow }: Props) {
  // Whoever isn't a customer counts as a merchant. The value becomes part of a translation id,
  // such as `domain.notifications.allow.customer.title`, so renaming it needs new translation
  // keys.
  const role = isMeCustomer(useSelector(selectRole)) ? 'customer' : 'merchant';
  const button = { disabled, shape: 'squared', size: 'large' } as const;
  return (
    <Dialog animated dismissable id={dialogId} onClose={onNotAllow}>
      <DialogSafeArea>
        <ScrollView contentContainerStyle={padding}>
          <Text kind="headingXS" role="heading">
            <Translation id={`domain.notifications.allow.${role}.title`} />
          </Text>
          <Flex align="center">
            <NotificationInfoIllustration />
          </Flex>
          <Button {...button} kind="primary" onPress={onAllow}>
            <Translation id="domain.notifications.allow.ok" />
          </Button>
          <Flex pt={16}>
            <Button {...button} kind="tertiary" onPress={onNotAllow}>
              <Translation id="domain.notifications.allow.no" />
            </Button>
          </Flex>
        </ScrollView>
      </DialogSafeArea>
    </Dialog>
  );
}
