/*
 * Draws the classic page where a user asks for the forgotten-password e-mail, under a banner that
 * leads to the magic-link page instead. The page gives useEmailForm the next path, a toast for a
 * refused address and the request, then spreads what comes back into EmailRequestPage, so no form
 * state is kept here. The banner works apart from that form: it reads application_context from the
 * address and navigates by itself.
 */
import { StyleSheet } from 'react-native';
import { View } from '@/design/ui-toolkit/View';
import { useHistory } from '@/services/router/router';
import { applicationContextCodec } from '@/services/session/OAuth2State';
import { useViewportSize } from '@/services/view-helpers/useViewportSize';
import { useForgotPasswordRequest } from '../../forms/accountRequests';
import { useEmailForm } from '../../forms/useEmailForm';
import { BodyText, FormLabel } from '../../look/AuthText';
import { authPalette } from '../../look/authPalette';
import { EmailRequestPage } from '../../look/classic/EmailRequestPage';
import { SpinnerButton } from '../../look/classic/SpinnerButton';
import { mergeQueryParams } from '../../navigation/mergeQueryParams';
import { useAuthQueryParam } from '../../navigation/useAuthQueryParam';
import { paths } from '../../paths';
import { Translation } from '../../providers/translations';
import { useToolkitToast } from '../../toasts/useToolkitToast';

/** Nobody needs a password for the other e-mail. */
const MagicLinkBanner = () => {
  const history = useHistory();
  const { viewportIsMedium } = useViewportSize();
  const application_context = useAuthQueryParam('application_context', applicationContextCodec);
  const openMagicLink = () => {
    // With a context, this page is replaced, so going back skips it, and no other query parameter
    // is handed on. Without one, the bare path is pushed and going back returns here.
    if (application_context) history.replace(mergeQueryParams({ application_context })(paths.magicLink));
    else history.push(paths.magicLink);
  };
  return (
    <View style={[styles.banner, !viewportIsMedium && styles.narrowBanner]}>
      <BodyText colorName="white" style={viewportIsMedium ? styles.payoff : styles.narrowPayoff}>
        <Translation id="magicLinkBanner.payoff" />
      </BodyText>
      <SpinnerButton kind="secondary" size={viewportIsMedium ? 'medium' : 'small'} onPress={openMagicLink}>
        <FormLabel align="center" colorName="white">
          <Translation id="magicLinkBanner.cta" />
        </FormLabel>
      </SpinnerButton>
    </View>
  );
};

export const ForgotPasswordComponent = () => {
  // The toast and request hooks are called while this argument is built, so they must stay
  // unconditional to run in the same order on each render.
  const form = useEmailForm({
    next: paths.forgotPasswordRequested,
    onRefused: useToolkitToast({ id: 'forgotPassword.toast.alert.invalidEmail', type: 'alert' }),
    request: useForgotPasswordRequest(),
  });
  return <EmailRequestPage {...form} banner={<MagicLinkBanner />} leavesForGood texts="forgotPassword" />;
};

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    backgroundColor: authPalette.lightBlue900,
    columnGap: 16,
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: 16,
    rowGap: 12,
  },
  payoff: { flexShrink: 1 },
  // The button goes below the text where both are long, as in German.
  narrowBanner: { flexWrap: 'wrap' },
  narrowPayoff: { flexBasis: 120, flexGrow: 1 },
});
