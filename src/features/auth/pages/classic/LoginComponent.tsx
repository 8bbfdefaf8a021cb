/*
 * Shows the brand symbol, a greeting and one button that starts the login through useHostedLogin;
 * no credentials are typed on this page. A failed login is read with useLoginFailure and handed to
 * a small component that turns it into a toast.
 */
import { StyleSheet } from 'react-native';
import { BrandSymbol } from '@/design/kelvora-ui/BrandSymbol';
import { View } from '@/design/ui-toolkit/View';
import { getLoginErrorMessage } from '../../login/getLoginErrorMessage';
import { useHostedLogin } from '../../login/useHostedLogin';
import { type LoginFailure, useFailureNotice, useLoginFailure } from '../../login/useLoginFailure';
import { HeadingText, LargeBodyText, NonBreakingSpace } from '../../look/AuthText';
import { authPalette } from '../../look/authPalette';
import { BaseLayoutContainer, MaxWidth340px } from '../../look/boxes';
import { SpinnerButton } from '../../look/classic/SpinnerButton';
import { Translation } from '../../providers/translations';
import { useToolkitToast } from '../../toasts/useToolkitToast';

/**
 * This is a component because hooks can't be called under a condition: the page mounts it when
 * there is a failure, so the message is worked out from a real one. It returns null to leave the
 * layout as it is.
 */
const LoginErrorToast = (failure: LoginFailure) => {
  useFailureNotice(failure, useToolkitToast({ ...getLoginErrorMessage(failure), type: 'alert' }));
  return null;
};

export const LoginComponent = () => {
  const failure = useLoginFailure();
  // The button gets isBusy as both disabled and loading, so that a second press doesn't start
  // another login while one is running.
  const { isBusy, logIn } = useHostedLogin();
  return (
    <BaseLayoutContainer style={styles.page}>
      {failure && <LoginErrorToast {...failure} />}
      <BrandSymbol height={56} />
      <View style={styles.column}>
        <MaxWidth340px>
          <HeadingText role="heading" align="center">
            <Translation id="login.greetings.1" />
            <NonBreakingSpace />
            <HeadingText colorName="lightBlue900">
              <Translation id="login.greetings.2" />
            </HeadingText>
          </HeadingText>
        </MaxWidth340px>
      </View>
      <SpinnerButton disabled={isBusy} loading={isBusy} onPress={logIn}>
        <LargeBodyText align="center" colorName="white">
          <Translation id="login.access" />
        </LargeBodyText>
      </SpinnerButton>
    </BaseLayoutContainer>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', backgroundColor: authPalette.white, paddingTop: 144 },
  column: { paddingHorizontal: 24, paddingVertical: 24 },
});
