import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Modal } from './Modal';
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

/**
 * Lets a touch beside what an overlay shows close it. It stands behind that, but after it, or a browser would give it the
 * focus. It says nothing, as whatever it surrounds can be closed aloud.
 */
export function Outside({ onPress }: { onPress: () => void }) {
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Pressable label="" tabIndex={-1} onPress={onPress} style={StyleSheet.absoluteFill} />
    </View>
  );
}
