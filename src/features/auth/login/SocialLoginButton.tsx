/*
 * Draws the login button of one social provider. The provider's name picks an entry of a fixed
 * table, and the shared button draws it with that label, mark and colours, while everything else
 * comes from the caller.
 */
import { ProviderButton, type ProviderButtonProps } from '@/design/shared/ProviderButton';
import { FacebookMark, GoogleMark } from '@/design/shared/providerMarks';
import { skin } from '@/design/ui-toolkit/skin';
import { colors } from '@/design/ui-toolkit/tokens';
import type { SocialProvider } from '@/services/session/OAuth2State';

const kinds = {
  facebook: {
    active: { backgroundColor: 'rgb(10,79,169)', borderColor: 'rgb(10,79,169)' },
    idle: { backgroundColor: 'rgb(24,119,242)', borderColor: 'rgb(24,119,242)' },
    label: 'Facebook',
    mark: <FacebookMark color={colors.white} />,
    textColor: 'white',
  },
  google: {
    active: { backgroundColor: colors.white, borderColor: colors.gray300 },
    idle: { backgroundColor: colors.white, borderColor: colors.gray100 },
    label: 'Google',
    mark: <GoogleMark />,
    textColor: 'gray600',
  },
} as const;

/** Starts a login with a provider, in the provider's own colours. */
export const SocialLoginButton = ({ kind, ...props }: ProviderButtonProps & { kind: SocialProvider }) => {
  // The two frames are held back for getFrame. The label, mark and text colour are spread after
  // the caller's props, so the table wins over them.
  const { active, idle, ...look } = kinds[kind];
  return (
    <ProviderButton
      {...props}
      {...look}
      skin={skin}
      getFrame={(isIdle) => ({ borderWidth: 2, ...(isIdle ? idle : active) })}
    />
  );
};
