/*
 * Lays out one toast as a row: a coloured strip with an icon, then the message with an optional
 * close button beside it and further content beneath. The `type` decides both icon and colour; the
 * toast slice maps it to a colour name, which the palette turns into the value drawn. Nothing is
 * kept here, so closing only reports `toastId` to `onClose`, and the owner has to remove the
 * toast.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { type ContextualType, colors as toastColors } from '../../model/slices/toasts';
import { CloseButton } from '../buttons/CloseButton';
import { Column, Row } from '../layout/boxes';
import { useViewSize } from '../layout/useViewSize';
import { colors } from '../theme/colors';
import type { TextValues } from '../typography/TranslationHoC';
import { TranslatedBodySmall } from '../typography/translatedTexts';
import { getToastIcon } from './getToastIcon';

type Props = {
  /** More to show below the text. */
  children?: ReactNode;
  isClosable: boolean;
  /**
   * A translation id rather than finished text; `replacements` supplies the values for it.
   */
  message: string;
  onClose: (id: string) => void;
  replacements?: TextValues;
  toastId: string;
  type: ContextualType;
};

/** The inside of a toast. In a small window every one can be closed. */
export function ToastContent({ children, isClosable, message, onClose, replacements, toastId, type }: Props) {
  const { viewportIsSmallOnly } = useViewSize();
  return (
    <Row>
      <Column
        align="center"
        grow={0}
        justify="center"
        shrink={0}
        style={[styles.icon, { backgroundColor: colors[toastColors[type]] }]}
      >
        {getToastIcon({ type })}
      </Column>
      <Column>
        <Row>
          <Column justify="center" style={styles.message}>
            <TranslatedBodySmall translationId={message} translationValues={replacements} />
          </Column>
          {(isClosable || viewportIsSmallOnly) && (
            <Column grow={0} shrink={0} style={styles.close}>
              <CloseButton color={colors.blue900} onClick={() => onClose(toastId)} />
            </Column>
          )}
        </Row>
        {children}
      </Column>
    </Row>
  );
}

/**
 * The icon's column neither grows nor shrinks, so its width of 48 holds however long the message
 * gets.
 */
const styles = StyleSheet.create({
  close: { paddingRight: 12, paddingTop: 12 },
  icon: { width: 48 },
  message: { paddingHorizontal: 16, paddingVertical: 10 },
});
