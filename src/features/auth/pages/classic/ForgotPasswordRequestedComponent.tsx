/*
 * Confirms that the forgotten-password e-mail was requested, naming the address that
 * useMailedAddress gives, and links back to the form for another try. Without an address it
 * redirects to that form.
 */
import { Redirect } from '@/services/router/router';
import { BodyText, HeadingText, NonBreakingSpace } from '../../look/AuthText';
import { ClassicPageLayout } from '../../look/classic/ClassicPageLayout';
import { ComponentWithRouterOnPress } from '../../look/classic/ComponentWithRouterOnPress';
import { useMailedAddress } from '../../navigation/useMailedAddress';
import { paths } from '../../paths';
import { Translation } from '../../providers/translations';

export const ForgotPasswordRequestedComponent = () => {
  const email = useMailedAddress();
  // This guard keeps the sentence below from being drawn with a gap where the address belongs. It
  // stands after the hook, which has to run on each render.
  if (!email) return <Redirect to={paths.forgotPassword} />;
  return (
    <ClassicPageLayout isCentred>
      <HeadingText role="heading">
        <Translation id="forgotPassword.requested.title" />
      </HeadingText>
      <BodyText style={{ paddingVertical: 16 }}>
        <Translation id="forgotPassword.requested.subtitle.first" values={{ email }} />
      </BodyText>
      <BodyText>
        <Translation id="forgotPassword.requested.subtitle.second" />
        <NonBreakingSpace />
        <ComponentWithRouterOnPress to={paths.forgotPassword}>
          <Translation id="forgotPassword.requested.subtitle.third" />
        </ComponentWithRouterOnPress>
      </BodyText>
    </ClassicPageLayout>
  );
};
