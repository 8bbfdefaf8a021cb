/*
 * Shows MailSentPage for the address from useMailedAddress, with the translation ids of the
 * forgotten-password e-mail.
 */
import { Redirect } from '@/services/router/router';
import { MailSentPage } from '../../look/rebranded/MailSentPage';
import { useMailedAddress } from '../../navigation/useMailedAddress';
import { paths } from '../../paths';

const texts = {
  title: 'forgotPassword.requested.screen.title',
  before: 'forgotPassword.requested.screen.subtitle.1',
  after: 'forgotPassword.requested.screen.subtitle.2',
  note: 'forgotPassword.requested.screen.emailNotReceived',
};

export const ForgotPasswordRequestedComponent = () => {
  const email = useMailedAddress();
  // MailSentPage needs an address to show, so without one the user is sent back to the form.
  return email ? <MailSentPage email={email} texts={texts} /> : <Redirect to={paths.forgotPassword} />;
};
