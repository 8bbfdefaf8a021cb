import type { PropsWithChildren } from 'react';
import { Modal, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from './Pressable';

type Props = PropsWithChildren<{ onBack?: () => void }>;

const ignore = () => undefined;

/**
 * A layer over the whole window, whose places are those that elements are measured at. `onBack` answers the back key,
 * which otherwise does nothing.
 */
export function Overlay({ onBack = ignore, children }: Props) {
  return (
    <Modal transparent animationType="none" statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {children}
    </Modal>
  );
}

/** What is left of the window to close by a touch. It says nothing, as whatever it surrounds can be closed aloud. */
export function Outside({ onPress, style = StyleSheet.absoluteFill }: { onPress: () => void; style?: ViewStyle }) {
  return (
    <View aria-hidden style={style}>
      <Pressable label="" tabIndex={-1} onPress={onPress} style={StyleSheet.absoluteFill} />
    </View>
  );
}
