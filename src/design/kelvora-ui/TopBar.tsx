import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Lies over the top of the screen, without getting in the way of what is beside its children. */
export function TopBar({ children }: PropsWithChildren) {
  return (
    <View pointerEvents="box-none" style={styles.bar}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    elevation: 1,
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
});
