import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollView } from './ScrollView';

/** As high as what it holds; it scrolls where the window has no room for that. */
export function BottomSheetContent({ children }: PropsWithChildren) {
  return (
    <ScrollView alwaysBounceVertical={false} style={styles.frame} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 0 },
  content: { paddingHorizontal: 24, paddingBottom: 24 },
});
