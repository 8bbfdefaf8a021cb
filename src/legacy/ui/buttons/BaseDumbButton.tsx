import { type ComponentType, cloneElement, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { type BoxProps, Column } from '../layout/boxes';
import { Spinner } from '../loaders/Spinner';
import type { Tappable } from '../tap/TapHoC';
import { type ButtonSize, type ButtonType, button } from '../theme/button';
import { radius, sizesInt } from '../theme/sizes';
import { DumbButton, type TouchableProps } from '../touchables/touchables';
import type { TypographyProps } from '../typography/TypographyBase';
import { type ButtonFlavour, baseFlavour } from './flavours';

export type ButtonLabel = ReactElement<Pick<TypographyProps, 'align' | 'bold' | 'color' | 'style'>>;

export type BaseButtonProps = Omit<BoxProps, 'as' | 'children' | 'disabled'> & {
  /** The label, usually a translated text. */
  children: ButtonLabel;
  /** What is pressed, in place of an area that fades under the finger. */
  Component?: ComponentType<TouchableProps>;
  disabled?: boolean;
  flavour?: ButtonFlavour;
  /** For screen readers, where the button shows no text. */
  label?: string;
  loading?: boolean;
  size?: ButtonSize;
  /** Has no effect on a phone. */
  type?: ButtonType;
};

/** A box to press in the colours that it is given; without any it shows its label alone. */
export function BaseDumbButton({
  children,
  Component = DumbButton,
  disabled = false,
  flavour,
  label,
  loading = false,
  onTap,
  size = 'MEDIUM',
  style,
  type,
  ...box
}: BaseButtonProps & Tappable) {
  const isIdle = !disabled && !loading;
  const { loaderColor, ...shades } = { ...baseFlavour, ...flavour };
  const backgroundColor = isIdle ? shades.backgroundColor : shades.backgroundColorDisabled;
  const borderColor = isIdle ? shades.borderColor : shades.borderColorDisabled;
  return (
    <Component
      {...(label === undefined ? { labelledByText: true } : { label })}
      aria-busy={loading}
      disabled={!isIdle}
      onTap={onTap}
      type={type}
    >
      <Column {...box} style={[styles.box, button.padding[size], { backgroundColor, borderColor }, style]}>
        {/* The label keeps its place while it is hidden, and the button its size. */}
        {cloneElement(children, { style: { opacity: loading ? 0 : 1 } })}
        {loading && (
          <View aria-hidden style={styles.spinner}>
            <Spinner color={loaderColor} size={spinnerSize} />
          </View>
        )}
      </Column>
    </Component>
  );
}

const spinnerSize = sizesInt.PX_24;

const styles = StyleSheet.create({
  box: { borderRadius: radius },
  spinner: { left: '50%', marginLeft: -spinnerSize / 2, marginTop: -spinnerSize / 2, position: 'absolute', top: '50%' },
});
