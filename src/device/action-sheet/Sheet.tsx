/*
 * Draws a list of choices at the bottom of the screen, over a dimmed backdrop. Each way out ends
 * in `onAnswer`: a choice gives its position, while the backdrop and the system's request to close
 * give `cancelIndex`. It doesn't hide itself; whoever draws it has to take it away on an answer.
 * Labels serve as keys too, so they must differ within one list.
 */
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { safeArea } from '@/device/safe-area';
import type { ActionSheetOptions } from './types';

type Props = ActionSheetOptions & { onAnswer: (index: number) => void };

export const Sheet = ({ title, labels, cancelIndex, onAnswer }: Props) => {
  // The modal reaches under the navigation bar, so the last choice needs that much room below it:
  // an inset of 24 makes a padding of 32.
  const { bottom } = safeArea.useInsets();
  const leave = () => onAnswer(cancelIndex);
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent animationType="fade" onRequestClose={leave}>
      <Pressable style={styles.backdrop} onPress={leave} accessible={false} />
      <View style={[styles.sheet, { paddingBottom: bottom + 8 }]} accessibilityViewIsModal>
        {title && (
          <Text style={styles.title} accessibilityRole="header">
            {title}
          </Text>
        )}
        {labels.map((label, index) => (
          <Pressable
            key={label}
            accessibilityRole="button"
            android_ripple={{ color: '#E0E4E8' }}
            style={styles.choice}
            onPress={() => onAnswer(index)}
          >
            <Text style={styles.label}>{label}</Text>
          </Pressable>
        ))}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: { backgroundColor: '#FFFFFF', paddingTop: 8 },
  title: { color: '#5F6B76', fontSize: 14, paddingHorizontal: 16, paddingVertical: 12 },
  choice: { justifyContent: 'center', minHeight: 56, paddingHorizontal: 16 },
  label: { color: '#1D2730', fontSize: 16 },
});
