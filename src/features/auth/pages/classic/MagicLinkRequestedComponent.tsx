/*
 * Tells the user that a magic link was sent to the address from useMailedAddress. From here one
 * link leads back to the form for a new e-mail and another to the login page. Without an address
 * the page redirects to the form.
 */
import { StyleSheet } from 'react-native';
import { Redirect } from '@/services/router/router';
import { BodyText, HeadingText, NonBreakingSpace } from '../../look/AuthText';
import { ClassicPageLayout } from '../../look/classic/ClassicPageLayout';
import { ComponentWithRouterOnPress } from '../../look/classic/ComponentWithRouterOnPress';
import { useMailedAddress } from '../../navigation/useMailedAddress';
import { paths } from '../../paths';
import { Translation } from '../../providers/translations';

export const MagicLinkRequestedComponent = () => {
  const email = useMailedAddress();
  // The address is needed for the first paragraph, so an empty one ends here, before any text is
  // built. Keep the hook above this return, or the number of hooks would differ between renders.
  if (!email) return <Redirect to={paths.magicLink} />;
  return (
    <ClassicPageLayout isCentred>
      <HeadingText role="heading">
        <Translation id="magicLink.requested.title" />
      </HeadingText>
      <BodyText style={styles.paragraph}>
        <Translation id="magicLink.requested.subtitle.first" values={{ email }} />
      </BodyText>
      <BodyText colorName="blue600" style={styles.paragraph}>
        <Translation id="magicLink.requested.subtitle.second" />
      </BodyText>
      <BodyText style={styles.paragraph}>
        <Translation id="magicLink.requested.newLink" />
        <NonBreakingSpace />
        <ComponentWithRouterOnPress to={paths.magicLink}>
          <Translation id="magicLink.requested.newLink.cta" />
        </ComponentWithRouterOnPress>
      </BodyText>
      <ComponentWithRouterOnPress to={paths.login}>
        <Translation id="magicLink.backToLogin" />
      </ComponentWithRouterOnPress>
    </ClassicPageLayout>
  );
};

const styles = StyleSheet.create({ paragraph: { paddingVertical: 8 } });
