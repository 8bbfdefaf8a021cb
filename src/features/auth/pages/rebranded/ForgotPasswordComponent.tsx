/*
 * Draws the rebranded page for requesting the forgotten-password e-mail, with an offer of the
 * magic link below the form. useEmailForm gets the next path, the toast and the request, and its
 * result is spread into EmailRequestPage. Both ways onward are meant to keep the query's context:
 * the form appends the current search, and the offer sends its path through useContextualPath.
 */
import { Button } from '@/design/kelvora-ui/Button';
import { Divider } from '@/design/kelvora-ui/Divider';
import { Flex } from '@/design/kelvora-ui/Flex';
import { Text } from '@/design/kelvora-ui/Text';
import { useHistory, useLocation } from '@/services/router/router';
import { useForgotPasswordRequest } from '../../forms/accountRequests';
import { useEmailForm } from '../../forms/useEmailForm';
import { EmailRequestPage } from '../../look/rebranded/EmailRequestPage';
import { useContextualPath } from '../../navigation/useContextualPath';
import { paths } from '../../paths';
import { Translation } from '../../providers/translations';
import { useKelvoraToast } from '../../toasts/useKelvoraToast';

const texts = {
  title: 'forgotPassword.screen.title',
  subtitle: 'forgotPassword.screen.subtitle',
  placeholder: 'login.form.input.email.placeholder',
  submit: 'forgotPassword.screen.cta',
};

/**
 * A React element can't change once made, so this one can be used on both sides. Growing equally,
 * the two lines keep the word between them centred.
 */
const line = <Divider style={{ flexGrow: 1 }} />;

/** Nobody needs a password for the other e-mail. */
const MagicLinkOffer = () => {
  const history = useHistory();
  const toPath = useContextualPath();
  return (
    <>
      <Flex direction="row" align="center" py={24}>
        {line}
        <Flex px={16}>
          <Text kind="bodyS" colorName="grey300">
            <Translation id="login.or" />
          </Text>
        </Flex>
        {line}
      </Flex>
      <Flex pb={16}>
        <Text align="center">
          <Translation id="betaSLoginRebranding.magicLinkBanner.payoff" />
        </Text>
      </Flex>
      <Button kind="secondary" shape="squared" onPress={() => history.push(toPath(paths.magicLink))}>
        <Translation id="betaSLoginRebranding.magicLinkBanner.cta" />
      </Button>
    </>
  );
};

export const ForgotPasswordComponent = () => {
  const { search } = useLocation();
  // search is either empty or starts with a question mark, so it can be appended as it is: ?a=1
  // goes on to the next page unchanged.
  const form = useEmailForm({
    next: paths.forgotPasswordRequested + search,
    onRefused: useKelvoraToast({ id: 'forgotPassword.toast.alert.invalidEmail', type: 'error' }),
    request: useForgotPasswordRequest(),
  });
  return (
    <EmailRequestPage {...form} texts={texts}>
      <MagicLinkOffer />
    </EmailRequestPage>
  );
};
