/*
 * Draws a field of one line from a label, a frame, a bare input, an end piece for icons and state,
 * and messages beneath. The flags of the caller are first boiled down to one state, which goes to
 * the end piece and to the extension and decides whether an error shows. Focus is tracked beside
 * it, as a field can be focused in several states. The frame's look is worked out by a function of
 * its own, which other fields can share.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput';
import { FieldEnd, type FieldEndProps, type FieldIcon, type FieldState } from './FieldEnd';
import { FieldMessages } from './FieldMessages';
import { lightShadow } from './platformStyles';
import type { Skin, Skinned } from './skin';
import { Text } from './Text';
import { typographyFlavours } from './typography';
import { useFocus } from './useFocus';

/**
 * Several of these may be set at once; `fieldStateOf` decides which one counts.
 */
type States = { disabled?: boolean; loading?: boolean; invalid?: boolean; showSuccessWhenValid?: boolean };

/**
 * Colours and style of the input are left out, because they follow from the state here.
 */
export type TextInputProps<ColorName extends string> = Omit<
  BaseTextInputProps<ColorName>,
  'placeholderTextColor' | 'colorName' | 'style'
> &
  States &
  FieldEndProps<ColorName> & {
    /** The large form, with its label inside. */
    attractive?: boolean;
    /**
     * Sets the height of the ordinary form. The large form is 78 high whatever the size.
     */
    size?: 'medium' | 'small';
    errorMessage?: string;
    helperText?: string;
    /** Short texts that are attached to the sides. */
    addonLeft?: string;
    addonRight?: string;
    IconLeft?: FieldIcon<ColorName>;
    /** Draws something right under the field, over what follows. */
    renderExtension?: (field: { focused: boolean; state: FieldState }) => ReactNode;
  };

/**
 * The order of the checks is the ranking. With `loading` and `invalid` both set the state is
 * 'loading', so the error stays hidden until loading ends; `showSuccessWhenValid` counts only when
 * none of the other three is set.
 */
export const fieldStateOf = ({ disabled, loading, invalid, showSuccessWhenValid }: States): FieldState => {
  if (disabled) return 'disabled';
  if (loading) return 'loading';
  if (invalid) return 'error';
  return showSuccessWhenValid ? 'success' : 'default';
};

const heights = { medium: 56, small: 40 } as const;

/** A field of one line with its label, its state and its messages. */
export function TextInput<ColorName extends string>({
  skin,
  label,
  attractive = false,
  size = 'medium',
  disabled = false,
  loading = false,
  invalid = false,
  showSuccessWhenValid = false,
  errorMessage,
  helperText,
  addonLeft,
  addonRight,
  IconLeft,
  IconRight,
  onIconRightPress,
  iconRightLabel,
  interactiveIconRightFill,
  showClearIcon,
  renderExtension,
  onFocus,
  onBlur,
  ...input
}: TextInputProps<ColorName> & Skinned<ColorName>) {
  const { colors, roles } = skin;
  const state = fieldStateOf({ disabled, loading, invalid, showSuccessWhenValid });
  // The caller's `onFocus` and `onBlur` go in here, and the listeners that come out are spread
  // over the input after its other props. Passing the caller's own directly would bypass the
  // tracking of focus.
  const { focused, listeners } = useFocus({ disabled, onFocus, onBlur });
  // Taken from the state and not from `invalid`, so that border, label, placeholder and message
  // agree on when there is an error.
  const isError = state === 'error';
  // Taken out of the props so that they go to the end piece and not to the input. `value` and
  // `onChange` stay in `input` and serve both: clearing calls `onChange` with an empty text.
  const end = { IconRight, onIconRightPress, iconRightLabel, interactiveIconRightFill, showClearIcon };
  // Asked for at each render with the present focus and state. A falsy result draws nothing and
  // also leaves the stacking order as it was.
  const extension = renderExtension?.({ focused, state });
  const iconColorName = disabled ? roles.faint : roles.secondaryText;

  // A `zIndex` ranks a view among its siblings only. For the extension to lie over the messages
  // and over what follows the field, the row and the outermost view have to be raised along with
  // it.
  return (
    <View style={extension ? styles.above : undefined}>
      {label && !attractive && (
        <Text skin={skin} kind="bodyMMedium" style={styles.label}>
          {label}
        </Text>
      )}
      <View style={[styles.row, extension ? styles.above : undefined]}>
        {addonLeft && (
          <Addon skin={skin} side="Left" colorName={roles.secondaryText}>
            {addonLeft}
          </Addon>
        )}
        <View style={styles.field}>
          <View
            style={[
              styles.frame,
              frameLookOf(skin, { attractive, disabled, focused, isError }),
              { height: attractive ? 78 : heights[size] },
              addonLeft ? styles.straightLeft : undefined,
              addonRight ? styles.straightRight : undefined,
            ]}
          >
            {IconLeft && (
              <View style={styles.iconLeft}>
                <IconLeft color={colors[iconColorName]} colorName={iconColorName} size={24} />
              </View>
            )}
            <View style={styles.input}>
              {attractive && label && (
                <Text
                  skin={skin}
                  kind="bodyS"
                  colorName={isError ? roles.danger : roles.secondaryText}
                  style={styles.labelInside}
                >
                  {label}
                </Text>
              )}
              <BaseTextInput
                {...input}
                {...listeners}
                skin={skin}
                label={label}
                disabled={disabled}
                colorName={disabled ? roles.faint : roles.text}
                placeholderTextColor={isError ? roles.dangerFaint : roles.faint}
                style={[styles.text, attractive && styles.attractiveText]}
              />
            </View>
            <FieldEnd
              {...end}
              skin={skin}
              state={state}
              focused={focused}
              value={input.value}
              onClear={() => input.onChange?.('')}
            />
          </View>
          {extension && <View style={styles.above}>{extension}</View>}
        </View>
        {addonRight && (
          <Addon skin={skin} side="Right" colorName={roles.text}>
            {addonRight}
          </Addon>
        )}
      </View>
      <FieldMessages skin={skin} error={isError ? errorMessage : undefined} helper={helperText} />
    </View>
  );
}

type FrameState = { attractive?: boolean; disabled: boolean; focused: boolean; isError: boolean };

/** The border of a focused field is wider. At rest the difference is left free, so that nothing within moves. */
export const frameLookOf = <ColorName extends string>(
  { colors, roles }: Skin<ColorName>,
  { attractive = false, disabled, focused, isError }: FrameState,
) => {
  // The resting colour comes last in line: an error shows even during focus, and focus goes before
  // rest. Border and padding add up to 2 either way, 2 + 0 with focus and 1 + 1 without. A padding
  // set on the frame from outside would upset that sum.
  const resting = attractive ? roles.rule : roles.faint;
  return {
    backgroundColor: colors[disabled ? roles.panel : roles.surface],
    borderColor: colors[isError ? roles.danger : focused ? roles.emphasis : resting],
    borderWidth: focused ? 2 : 1,
    padding: focused ? 0 : 1,
    ...(attractive && lightShadow(colors[roles.secondaryText])),
  };
};

type AddonProps<ColorName extends string> = { side: 'Left' | 'Right'; colorName: ColorName; children: string };

/**
 * A box with a short text beside the frame. It has a border on three sides and none towards the
 * field, where the frame's own border closes it. The frame gives up its round corners on that side
 * so that the two meet in a straight line.
 */
function Addon<ColorName extends string>({
  skin,
  side,
  colorName,
  children,
}: AddonProps<ColorName> & Skinned<ColorName>) {
  const { colors, roles } = skin;
  return (
    <View
      style={[
        styles.addon,
        { backgroundColor: colors[roles.surface], borderColor: colors[roles.faint] },
        side === 'Left' ? styles.addonLeft : styles.addonRight,
      ]}
    >
      <Text skin={skin} kind="bodyMMedium" colorName={colorName}>
        {children}
      </Text>
    </View>
  );
}

/**
 * The 8 of the addons' outer corners repeats the frame's radius, so that field and addons look
 * like one box; change them together.
 */
const styles = StyleSheet.create({
  above: { zIndex: 1 },
  label: { paddingBottom: 4 },
  row: { flexDirection: 'row' },
  field: { flex: 1 },
  frame: { flexDirection: 'row', alignItems: 'center', borderRadius: 8 },
  straightLeft: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  straightRight: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  iconLeft: { paddingLeft: 15, paddingVertical: 8 },
  input: { flex: 1, alignSelf: 'stretch' },
  labelInside: { paddingTop: 12, paddingHorizontal: 16 },
  // The input fills the frame, so that a touch anywhere in it leads to the text.
  text: { flex: 1, width: '100%', paddingHorizontal: 16 },
  attractiveText: { fontSize: typographyFlavours.headingXS.size, paddingBottom: 16 },
  addon: {
    minWidth: 60,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  addonLeft: { borderLeftWidth: 1, borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  addonRight: { borderRightWidth: 1, borderTopRightRadius: 8, borderBottomRightRadius: 8 },
});
