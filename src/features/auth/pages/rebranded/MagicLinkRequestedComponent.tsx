/*
 * Confirms that a link was mailed, and lets the user go back to correct the address. Without a
 * known address there is nothing to confirm, so the page redirects to the request form. Both ways
 * back use one contextual path.
 */
import { Flex } from '@/design/kelvora-ui/Flex';
import { Link } from '@/design/kelvora-ui/Link';
import { Redirect, useHistory } from '@/services/router/router';
import { MailSentPage } from '../../look/rebranded/MailSentPage';
import { useContextualPath } from '../../navigation/useContextualPath';
import { useMailedAddress } from '../../navigation/useMailedAddress';
import { paths } from '../../paths';
import { Translation } from '../../providers/translations';

const texts = {
  title: 'magicLink.requested.variant.title',
  before: 'magicLink.requested.variant.subtitle.first',
  after: 'magicLink.requested.variant.subtitle.second',
  note: 'magicLink.requested.email.not.recieved.message',
};

export const MagicLinkRequestedComponent = () => {
  const history = useHistory();
  const email = useMailedAddress();
  // The hook returns a function that is applied at once; it stands above the early return so that
  // it runs on each render.
  const requestPath = useContextualPath()(paths.magicLink);
  if (!email) return <Redirect to={requestPath} />;
  return (
    <MailSentPage email={email} texts={texts}>
      <Flex align="center" pt={24}>
        <Link kind="bodyMMedium" onPress={() => history.push(requestPath)}>
          <Translation id="magicLink.requested.link.modifyEmail" />
        </Link>
      </Flex>
    </MailSentPage>
  );
};
