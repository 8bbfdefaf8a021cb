import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { type ButtonSize, buttonSizes } from '@/design/shared/BaseButton';
import { FacebookMark, GoogleMark } from '@/design/shared/providerMarks';
import { DotLoader } from '@/design/ui-toolkit/DotLoader';
import { Pressable, type PressableProps } from '@/design/ui-toolkit/Pressable';
import { Text } from '@/design/ui-toolkit/Text';
import { colors } from '@/design/ui-toolkit/tokens';
import type { SocialProvider } from '@/services/session/OAuth2State';

const kinds = {
  facebook: {
    active: { background: 'rgb(10,79,169)', border: 'rgb(10,79,169)' },
    idle: { background: 'rgb(24,119,242)', border: 'rgb(24,119,242)' },
    label: 'Facebook',
    mark: <FacebookMark color={colors.white} />,
    textColor: 'white',
  },
  google: {
    active: { background: colors.white, border: colors.gray300 },
    idle: { background: colors.white, border: colors.gray100 },
    label: 'Google',
    mark: <GoogleMark />,
    textColor: 'gray600',
  },
} as const;

type Props = {
  disabled?: boolean;
  kind: SocialProvider;
  loading?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  ref?: PressableProps['ref'];
  size?: ButtonSize;
};

/** Starts a login with a provider, in the provider's own colours. */
export const SocialLoginButton = ({
  disabled = false,
  kind,
  loading = false,
  onPress,
  ref,
  size = 'medium',
}: Props) => {
  const { active, idle, label, mark, textColor } = kinds[kind];
  const { height, inset, text } = buttonSizes[size];
  const isIdle = !disabled && !loading;
  return (
    <Pressable
      ref={ref}
      label={label}
      aria-busy={loading}
      disabled={!isIdle}
      onPress={onPress}
      style={({ pressed }) => {
        const { background, border } = isIdle && !pressed ? idle : active;
        return [styles.frame, { backgroundColor: background, borderColor: border, height, paddingHorizontal: inset }];
      }}
    >
      {loading ? (
        <DotLoader colorName={textColor} size={6} />
      ) : (
        <>
          {mark}
          <Text colorName={textColor} kind={text} style={styles.label}>
            {label}
          </Text>
        </>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    borderRadius: 8,
    borderWidth: 2,
    flexDirection: 'row',
    justifyContent: 'center',
    minWidth: 160,
  },
  label: { marginLeft: 8 },
});
