/*
 * Draws the rebranded page for requesting a magic link, giving useEmailForm the next path, toast
 * and request, and EmailRequestPage the result with this page's translation ids.
 */
import { useLocation } from '@/services/router/router';
import { useMagicLinkRequest } from '../../forms/accountRequests';
import { useEmailForm } from '../../forms/useEmailForm';
import { EmailRequestPage } from '../../look/rebranded/EmailRequestPage';
import { paths } from '../../paths';
import { useToolkitToast } from '../../toasts/useToolkitToast';

const texts = {
  title: 'magicLink.variant.title',
  subtitle: 'magicLink.variant.subtitle',
  placeholder: 'magicLink.email.input.placeholder',
  submit: 'magicLink.variant.cta',
};

export const MagicLinkComponent = () => {
  const { search } = useLocation();
  // The current query is appended to the next path, so its parameters are still there on the
  // confirmation page.
  const form = useEmailForm({
    next: paths.magicLinkRequested + search,
    onRefused: useToolkitToast({ id: 'magicLink.toast.alert.invalidEmail', type: 'alert' }),
    request: useMagicLinkRequest(),
  });
  return <EmailRequestPage {...form} texts={texts} />;
};
