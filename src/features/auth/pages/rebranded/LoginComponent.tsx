/*
 * Draws the rebranded login page: a greeting with an illustration that can scroll, and below it a
 * button that stays in place and starts the login through useHostedLogin. A failure from
 * useLoginFailure is turned into a toast by a component that draws nothing. The back bar and the
 * vertical placing depend on the navigation index and the window's height.
 */
import { Button } from '@/design/kelvora-ui/Button';
import { Flex } from '@/design/kelvora-ui/Flex';
import { SafeArea } from '@/design/kelvora-ui/SafeArea';
import { ScreenContainer } from '@/design/kelvora-ui/ScreenContainer';
import { ScreenHeader } from '@/design/kelvora-ui/ScreenHeader';
import { ScrollView } from '@/design/kelvora-ui/ScrollView';
import { Text } from '@/design/kelvora-ui/Text';
import { breakpoints } from '@/design/kelvora-ui/tokens';
import { app } from '@/services/configuration/configuration';
import { useNavigationIndex } from '@/services/router/navigationIndex';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { getLoginErrorMessage } from '../../login/getLoginErrorMessage';
import { useHostedLogin } from '../../login/useHostedLogin';
import { type LoginFailure, useFailureNotice, useLoginFailure } from '../../login/useLoginFailure';
import { BackActionBar } from '../../look/rebranded/AuthActionBar';
import { LoginIllustration } from '../../look/rebranded/LoginIllustration';
import { Translation } from '../../providers/translations';
import { useKelvoraToast } from '../../toasts/useKelvoraToast';

/**
 * Mounted when there is a failure, this keeps the toast's hooks out of a condition in the page,
 * where React forbids them.
 */
const LoginErrorToast = (failure: LoginFailure) => {
  useFailureNotice(failure, useKelvoraToast({ ...getLoginErrorMessage(failure), type: 'error' }));
  return null;
};

export const LoginComponent = () => {
  const failure = useLoginFailure();
  // Whatever isn't iOS is called android. isBusy then blocks the button and shows its progress
  // until the login has ended.
  const { isBusy, logIn } = useHostedLogin({ platform: app.ios ? 'ios' : 'android' });
  // At index 0 there is no earlier page to return to, so the bar is left out along with its safe
  // area.
  const canGoBack = useNavigationIndex() > 0;
  const { windowHeight } = useViewportDimensions();
  // The height is compared, not the width. Above the breakpoint the content is centred; at exactly
  // that height or below, it sits at the bottom, next to the button. This works because the scroll
  // content grows to fill the view.
  const isTall = windowHeight > breakpoints.large;
  return (
    <Flex grow={1} shrink={1} background="white900">
      {failure && <LoginErrorToast {...failure} />}
      {canGoBack && (
        <SafeArea edges={['top']}>
          <ScreenHeader>
            <BackActionBar />
          </ScreenHeader>
        </SafeArea>
      )}
      <ScrollView
        style={{ flex: 1 }}
        contentContainerStyle={{ flexGrow: 1, justifyContent: isTall ? 'center' : 'flex-end' }}
      >
        <ScreenContainer align="center" pt={24}>
          <Text kind="headingS" role="heading" align="center">
            <Translation id="login.greeting.title" />
          </Text>
          <Flex pt={8}>
            <Text kind="bodyMMedium" colorName="grey300" align="center">
              <Translation id="login.greeting.subtitle" />
            </Text>
          </Flex>
          <LoginIllustration />
        </ScreenContainer>
      </ScrollView>
      <ScreenContainer pt={8} pb={24}>
        <Button kind="primary" shape="squared" size="large" disabled={isBusy} loading={isBusy} onPress={logIn}>
          <Translation id="login.greeting.cta" />
        </Button>
      </ScreenContainer>
    </Flex>
  );
};
