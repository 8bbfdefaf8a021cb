/*
 * Draws a field that shows the chosen option and opens a menu of options in an overlay. The choice
 * isn't kept here: each render looks it up in `options` from the props, so a parent that wants a
 * new choice shown has to pass it back after `onChange`. The only state of its own is whether the
 * menu is open. Opening leads to a measured frame of the field, `placeMenu` turns that frame into
 * a position and a height limit, and the menu is drawn from these.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keyboard } from '@/device/keyboard';
import { safeArea } from '@/device/safe-area';
import { noop } from '@/services/primitives/noop';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import type { Frame } from '@/services/view-helpers/measureInWindow';
import { FieldMessages } from '../shared/FieldMessages';
import { menuHeightOf, OptionsMenu } from '../shared/OptionsMenu';
import { Outside, Overlay } from '../shared/Overlay';
import { useSpokenTexts } from '../shared/spokenTexts';
import { useFrameInWindow } from '../shared/useFrameInWindow';
import { Cancel16, DownArrowSelect16 } from './icons';
import { Pressable } from './Pressable';
import { skin } from './skin';
import { Text } from './Text';
import { colors } from './tokens';

export type SelectOption = { label: string; value: string };

export type SelectProps = {
  options: readonly SelectOption[];
  /**
   * Wins over `defaultValue` when both are given.
   */
  value?: string;
  defaultValue?: string;
  /** Gets a list of one, or an empty one when the choice was cleared. */
  onChange?: (selected: readonly { index: number; value: string }[]) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  label?: string;
  placeholder?: string;
  disabled?: boolean;
  invalid?: boolean;
  /**
   * Shown only while `invalid` is set and the field isn't disabled.
   */
  errorMessage?: string;
  size?: 'large' | 'small';
  optionsVisible?: number;
  /**
   * Falls back to `name`.
   */
  id?: string;
  name?: string;
};

/** Between the field and its menu, and between the menu and the edge of the window. */
const gap = 8;

/** Room for three options: with less than that below the field, the menu goes where there is more. */
const enoughRoom = 180;

/**
 * Heights at the top and bottom of the window that the menu has to keep clear of.
 */
type Covered = { top: number; bottom: number };

/**
 * Example: in a window 800 high with 40 covered above and 30 below, a field at y 600 with height
 * 50 leaves 104 below and 544 above. A menu that wants 300 needs at least 180, so it goes above
 * with `maxHeight` 544 and `bottom` 208.
 */
export const placeMenu = (field: Frame, windowHeight: number, covered: Covered, wantedHeight: number) => {
  const bottom = field.y + field.height;
  // One gap parts the field from the menu, the other parts the menu from the covered edge.
  const below = windowHeight - covered.bottom - bottom - 2 * gap;
  const above = field.y - covered.top - 2 * gap;
  const place = { left: field.x, width: field.width };
  // A menu that wants less than `enoughRoom` needs only its own height below. When neither side
  // has enough, the larger one is taken, and a tie goes below. The upper place is given by
  // `bottom`, so a menu shorter than its limit still sits right over the field.
  return below >= Math.min(wantedHeight, enoughRoom) || below >= above
    ? { maxHeight: below, place: { ...place, top: bottom + gap } }
    : { maxHeight: above, place: { ...place, bottom: windowHeight - field.y + gap } };
};

/** A field that opens a menu of options. */
export function Select({
  options,
  value,
  defaultValue,
  onChange = noop,
  onFocus = noop,
  onBlur = noop,
  label,
  placeholder,
  disabled = false,
  invalid = false,
  errorMessage,
  size = 'large',
  optionsVisible = 5,
  name,
  id = name,
}: SelectProps) {
  const spoken = useSpokenTexts();
  const { windowHeight } = useViewportDimensions();
  const insets = safeArea.useInsets();
  const [isOpen, setOpen] = useState(false);
  // Setting state while rendering makes React render again at once, and the condition is then
  // false, so it can't loop.
  if (isOpen && disabled) setOpen(false);
  // `view` is the ref of the field. There may be no frame yet just after opening, which is why the
  // menu also waits for `frame`.
  const { view, frame } = useFrameInWindow(isOpen);
  const isError = invalid && !disabled;
  // Undefined when no option has that value: the placeholder is then shown, and the arrow instead
  // of the clear button.
  const chosen = options.find((option) => option.value === (value || defaultValue));

  // The keyboard goes first, so that one left up by a text field doesn't lie over the menu.
  const open = () => {
    keyboard.dismiss();
    setOpen(true);
    onFocus();
  };
  const close = () => {
    setOpen(false);
    onBlur();
  };
  // Without a height from `menuHeightOf` 0 counts, and the menu then goes below whenever the room
  // there isn't negative.
  const wantedHeight = menuHeightOf(options.length, Math.min(options.length, optionsVisible), false) ?? 0;
  const menu = isOpen && frame && placeMenu(frame, windowHeight, insets, wantedHeight);

  return (
    <View>
      {label && (
        <Text kind="bodyMMedium" style={styles.label}>
          {label}
        </Text>
      )}
      <View>
        <Pressable
          ref={view}
          id={id}
          role="combobox"
          label={[label ?? placeholder, chosen?.label].filter(Boolean).join(', ')}
          aria-expanded={isOpen}
          disabled={disabled}
          onPress={open}
          style={[
            styles.field,
            {
              // With the border as high as a text field.
              paddingVertical: size === 'large' ? 15 : 7,
              backgroundColor: colors[disabled ? 'grey025' : 'white900'],
              borderColor: colors[isError ? 'dangerRed600' : 'grey100'],
            },
          ]}
        >
          <Text ellipsis colorName={chosen && !disabled ? 'black900' : 'grey100'}>
            {chosen?.label ?? placeholder ?? ' '}
          </Text>
        </Pressable>
        <View pointerEvents="box-none" style={styles.end}>
          {chosen ? (
            <Pressable label={spoken.clear} disabled={disabled} onPress={() => onChange([])} hitSlop={16}>
              <Cancel16 colorName="grey900" />
            </Pressable>
          ) : (
            <View pointerEvents="none">
              <DownArrowSelect16 colorName="grey900" />
            </View>
          )}
        </View>
      </View>
      <FieldMessages skin={skin} error={isError ? errorMessage : undefined} />
      {menu && (
        <Overlay onBack={close}>
          <View style={[styles.menu, menu.place]}>
            <OptionsMenu
              skin={skin}
              options={options}
              maxOptionsVisible={optionsVisible}
              maxHeight={menu.maxHeight}
              onOptionSelected={(option) => {
                // `indexOf` compares by identity, so the menu has to hand back the very object
                // from `options`, not a copy.
                onChange([{ index: options.indexOf(option), value: option.value }]);
                // Comes after `onChange`, so the parent hears of the new choice before `onBlur`.
                close();
              }}
              renderOptionLabel={(option, text) => (
                <Text {...text} {...(option === chosen && chosenText)}>
                  {option.label}
                </Text>
              )}
            />
          </View>
          <Outside onPress={close} />
        </Overlay>
      )}
    </View>
  );
}

const chosenText = { colorName: 'primaryBlue300', kind: 'bodyMMedium' } as const;

/**
 * `end` lies over the right side of the field, and the field's `paddingRight` keeps a long label
 * from running under the icon there.
 */
const styles = StyleSheet.create({
  label: { paddingBottom: 4 },
  field: { borderWidth: 1, borderRadius: 8, paddingLeft: 16, paddingRight: 48 },
  end: { position: 'absolute', top: 0, bottom: 0, right: 16, justifyContent: 'center' },
  menu: { position: 'absolute', zIndex: 1 },
});
