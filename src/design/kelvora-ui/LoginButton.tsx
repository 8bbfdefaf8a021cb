/*
 * Dresses the shared provider button for this kit: a mark and a translated label chosen by kind,
 * in a black frame that turns from white to grey while the button is not idle.
 */
import { capitalize } from '@/services/primitives/text';
import { ProviderButton, type ProviderButtonProps } from '../shared/ProviderButton';
import { FacebookMark, GoogleMark } from '../shared/providerMarks';
import { Inbox16 } from './icons';
import { skin } from './skin';
import { colors } from './tokens';
import { useTranslation } from './translations';

const marks = {
  email: <Inbox16 colorName="black900" />,
  facebook: <FacebookMark color={colors.black900} />,
  google: <GoogleMark />,
} as const;

/** Starts a login with a provider. */
export function LoginButton({ kind, ...props }: ProviderButtonProps & { kind: keyof typeof marks }) {
  // The caller's props are spread first, so they cannot replace the skin, label, mark or colours
  // set after them.
  return (
    <ProviderButton
      {...props}
      skin={skin}
      label={useTranslation({ id: 'loginButton.label', values: { kind: capitalize(kind) } })}
      mark={marks[kind]}
      textColor="black900"
      getFrame={(isIdle) => ({
        backgroundColor: isIdle ? colors.white900 : colors.grey050,
        borderColor: colors.black900,
        borderWidth: 1,
      })}
    />
  );
}
