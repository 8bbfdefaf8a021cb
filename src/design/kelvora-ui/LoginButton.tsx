import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { capitalize } from '@/services/primitives/text';
import { type ButtonSize, buttonSizes } from '../shared/BaseButton';
import { FacebookMark, GoogleMark } from '../shared/providerMarks';
import { DotLoader } from './DotLoader';
import { Inbox16 } from './icons';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';
import { colors } from './tokens';
import { useTranslation } from './translations';

const marks = {
  email: <Inbox16 colorName="black900" />,
  facebook: <FacebookMark color={colors.black900} />,
  google: <GoogleMark />,
} as const;

type Props = {
  kind: keyof typeof marks;
  disabled?: boolean;
  loading?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  size?: ButtonSize;
  ref?: PressableProps['ref'];
};

/** Starts a login with a provider. */
export function LoginButton({ kind, disabled = false, loading = false, onPress, size = 'medium', ref }: Props) {
  const label = useTranslation({ id: 'loginButton.label', values: { kind: capitalize(kind) } });
  const { height, inset, text } = buttonSizes[size];
  const isIdle = !disabled && !loading;
  return (
    <Pressable
      ref={ref}
      label={label}
      aria-busy={loading}
      disabled={!isIdle}
      onPress={onPress}
      style={({ pressed }) => [
        styles.frame,
        { height, paddingHorizontal: inset, backgroundColor: isIdle && !pressed ? colors.white900 : colors.grey050 },
      ]}
    >
      {loading ? (
        <DotLoader colorName="black900" size={6} silent />
      ) : (
        <>
          {marks[kind]}
          <Text kind={text} style={styles.label}>
            {label}
          </Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 160,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.black900,
  },
  label: { marginLeft: 8 },
});
