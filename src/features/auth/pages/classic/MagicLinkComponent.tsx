/*
 * Asks for the magic-link e-mail with the same hook and layout as the classic forgotten-password
 * page, but without a banner.
 */
import { useMagicLinkRequest } from '../../forms/accountRequests';
import { useEmailForm } from '../../forms/useEmailForm';
import { EmailRequestPage } from '../../look/classic/EmailRequestPage';
import { paths } from '../../paths';
import { useAuthFeatureFlag } from '../../providers/experiments';
import { useToolkitToast } from '../../toasts/useToolkitToast';

/** Empty while the marketplace's own new page is tried, which nobody has drawn yet. */
export const MagicLinkComponent = () => {
  const isReplaced = useAuthFeatureFlag('marketplace-rebranding-auth-pages');
  const form = useEmailForm({
    next: paths.magicLinkRequested,
    onRefused: useToolkitToast({ id: 'magicLink.toast.alert.invalidEmail', type: 'alert' }),
    request: useMagicLinkRequest(),
  });
  // The flag is looked at after the form's hooks have run, since returning earlier would change
  // their order when it flips.
  return isReplaced ? null : <EmailRequestPage {...form} texts="magicLink" />;
};
