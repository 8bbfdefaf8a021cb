/*
 * Draws a box with the current option's label and a sheet that holds the picker wheel. Turning the
 * wheel changes only local state; `onChange` is called on submit alone, and cancel forgets the
 * turn. The value itself stays with the caller, who has to pass the new one back in for the box to
 * show it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Picker } from '@/device/picker';
import { AngleIcon } from '../../../svg/icons';
import { Column, Row } from '../../layout/boxes';
import { colors } from '../../theme/colors';
import { ButtonWithoutFeedback } from '../../touchables/touchables';
import { Body } from '../../typography/texts';
import { CustomKeyboard, type KeyboardTexts } from './CustomKeyboard';
import { type SelectBoxProps, SelectFrame, usePickerOptions } from './SelectFrame';

/** The iPhone's select: a tap brings up a wheel, whose choice counts once it is submitted. */
export const WheelSelect = ({
  buttonsTextColor = colors.lightBlue900,
  cancelTranslationId = 'global.actions.cancel',
  disabled = false,
  hasError,
  label,
  onChange,
  options,
  submitTranslationId = 'global.actions.send',
  value,
}: SelectBoxProps & Partial<KeyboardTexts>) => {
  const pickerOptions = usePickerOptions(options);
  // With an empty list this is undefined, and the button is then named by `label` alone.
  const shown = pickerOptions.find((option) => option.value === value) ?? pickerOptions[0];
  const [visible, setVisible] = useState(false);
  // Where the wheel stands. It goes back when another value comes from outside.
  const [turned, setTurned] = useState({ from: value, to: value });
  // With value '2' and the wheel turned to '3', `from` is still '2' and '3' is pending. If the
  // value then becomes '5' from outside, `from` no longer matches and '5' is pending, with no
  // effect needed to reset the state.
  const pending = turned.from === value ? turned.to : value;

  const close = () => {
    setVisible(false);
    // Forgets the turn, so that after a cancel the wheel opens at `value` again.
    setTurned({ from: value, to: value });
  };

  return (
    <SelectFrame disabled={disabled} hasError={hasError}>
      <ButtonWithoutFeedback
        aria-expanded={visible}
        disabled={disabled}
        grow={1}
        label={[label, shown?.label].filter(Boolean).join(', ')}
        onClick={() => setVisible(true)}
      >
        <Row align="center" style={styles.row}>
          <Column>
            <Body adjustsFontSizeToFit allowFontScaling={false} ellipsis>
              {shown?.label}
            </Body>
          </Column>
          <Column align="center" grow={0} shrink={0} style={styles.arrow}>
            <AngleIcon fill="blue900" rotate={visible ? 180 : 0} size={16} />
          </Column>
        </Row>
      </ButtonWithoutFeedback>
      <CustomKeyboard
        buttonsTextColor={buttonsTextColor}
        cancelTranslationId={cancelTranslationId}
        onCancelPress={close}
        onSubmitPress={() => {
          // Closing first is harmless: `pending` is a constant of this render, so resetting the
          // state doesn't change what is handed on.
          close();
          onChange(pending);
        }}
        submitTranslationId={submitTranslationId}
        visible={visible}
      >
        <Picker
          color={colors.blue900}
          label={label}
          onChange={(to) => setTurned({ from: value, to })}
          options={pickerOptions}
          value={pending}
        />
      </CustomKeyboard>
    </SelectFrame>
  );
};

const styles = StyleSheet.create({ arrow: { width: 32 }, row: { paddingLeft: 16 } });
