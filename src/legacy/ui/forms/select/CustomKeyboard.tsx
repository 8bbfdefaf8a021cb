/*
 * Draws a sheet at the bottom of a transparent modal: a bar with two text buttons above the
 * children that the caller passes. It keeps no state. Both buttons only call back, so the sheet
 * stays open until the caller changes `visible`. A request to close from the platform, such as
 * Android's back button, takes the same path as cancel.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Modal } from '@/design/shared/Modal';
import { safeArea } from '@/device/safe-area';
import { Column, Row } from '../../layout/boxes';
import { colors } from '../../theme/colors';
import { Button } from '../../touchables/touchables';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import { TranslatedLead } from '../../typography/translatedTexts';

type ButtonProps = { color: string; onPress: () => void; translationId: string };

const KeyboardButton = DisplayNameHoC('Atoms.Select.KeyboardButton')(
  ({ color, onPress, translationId }: ButtonProps) => (
    <Button hitSlop={4} labelledByText onClick={onPress}>
      <TranslatedLead color={color} translationId={translationId} />
    </Button>
  ),
);

/**
 * Kept apart from `Props` so that a select can take these texts as its own optional props and pass
 * them on.
 */
export type KeyboardTexts = { buttonsTextColor: string; cancelTranslationId: string; submitTranslationId: string };

type Props = KeyboardTexts & {
  children: ReactNode;
  onCancelPress: () => void;
  onSubmitPress: () => void;
  visible: boolean;
};

/** Slides up where the keyboard would, with a bar to cancel or to submit what is set in it. */
export const CustomKeyboard = DisplayNameHoC('Atoms.Select.CustomKeyboard')(
  ({
    buttonsTextColor,
    cancelTranslationId,
    children,
    onCancelPress,
    onSubmitPress,
    submitTranslationId,
    visible,
  }: Props) => {
    // The inset becomes padding inside the white content, not a margin below it: an inset of 34
    // lifts the children by 34 while the background still reaches the edge of the screen.
    const { bottom } = safeArea.useInsets();
    return (
      <Modal animationType="slide" onRequestClose={onCancelPress} transparent visible={visible}>
        <Column justify="flex-end">
          <Row grow={0} justify="space-between" shrink={0} style={styles.bar}>
            <KeyboardButton color={buttonsTextColor} onPress={onCancelPress} translationId={cancelTranslationId} />
            <KeyboardButton color={buttonsTextColor} onPress={onSubmitPress} translationId={submitTranslationId} />
          </Row>
          <Column grow={0} shrink={0} style={[styles.content, { paddingBottom: bottom }]}>
            {children}
          </Column>
        </Column>
      </Modal>
    );
  },
);

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.blue050,
    borderColor: colors.blue100,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    borderWidth: 1,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  content: { backgroundColor: colors.white },
});
