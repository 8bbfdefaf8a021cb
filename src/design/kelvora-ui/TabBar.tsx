/*
 * Draws a bottom tab bar from two parts that are used together: `TabBar.Wrapper` is the bar and
 * the tab list, and each `TabBar.Slot` inside it is one tab. Which tab is active is the caller's
 * to keep and to pass in.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from './icons';
import { NotificationDot } from './NotificationDot';
import { Pressable } from './Pressable';
import { SafeArea } from './SafeArea';
import { Text } from './Text';
import { colors } from './tokens';

/** The row of tabs at the bottom of a phone's screen. */
function Wrapper({ children }: PropsWithChildren) {
  // The safe area lies inside the coloured bar, so the background also fills the strip beneath the
  // tabs.
  return (
    <View style={styles.bar}>
      <SafeArea edges={['bottom']}>
        <View role="tablist" style={styles.slots}>
          {children}
        </View>
      </SafeArea>
    </View>
  );
}

export type TabBarSlotProps = {
  active: boolean;
  Icon: IconComponent;
  IconActive: IconComponent;
  label: string;
  notification?: boolean;
  onPress: () => void;
};

function Slot({ active, Icon, IconActive, label, notification = false, onPress }: TabBarSlotProps) {
  // JSX needs a capitalised name to treat a variable as a component.
  const ShownIcon = active ? IconActive : Icon;
  return (
    <Pressable role="tab" aria-selected={active} labelledByText onPress={onPress} style={styles.slot}>
      <View style={styles.icon}>
        <ShownIcon colorName={active ? 'primaryBlue300' : 'grey300'} />
        {notification && (
          <View style={styles.dot}>
            <NotificationDot size={10} borderColor="white900" />
          </View>
        )}
      </View>
      <Text
        kind={active ? 'bodyXXSMedium' : 'bodyXXS'}
        colorName={active ? 'primaryBlue900' : 'grey300'}
        align="center"
      >
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * Carries the two parts and draws nothing itself.
 */
const Nothing = () => null;

export const TabBar = Object.assign(Nothing, { Wrapper, Slot });

/**
 * `flex: 1` shares the width evenly between the slots. The dot is taken out of the layout, so it
 * never moves the icon.
 */
const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: colors.grey050, backgroundColor: colors.white900 },
  slots: { flexDirection: 'row', alignItems: 'center' },
  slot: { flex: 1, height: 64, alignItems: 'center', justifyContent: 'center' },
  icon: { paddingBottom: 4 },
  dot: { position: 'absolute', top: -5, right: -5 },
});
