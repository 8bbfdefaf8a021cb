/*
 * Lays out a sheet's title with a close button at its right. The button has no visible text, so
 * its label comes from the spoken texts.
 */
import { StyleSheet, View } from 'react-native';
import { useSpokenTexts } from '../shared/spokenTexts';
import { Button } from './Button';
import { Cancel16 } from './icons';
import { Text } from './Text';

type Props = { title: string; kind: 'bodyMMedium' | 'headingXS'; onClose: () => void };

/**
 * Defined outside the component: a new function at each drawing would count as another component
 * and be mounted afresh.
 */
const Cross = () => <Cancel16 colorName="grey900" />;

export function BottomSheetHeader({ title, kind, onClose }: Props) {
  const spoken = useSpokenTexts();
  return (
    <View style={styles.header}>
      <Text kind={kind} style={styles.title}>
        {title}
      </Text>
      <View style={styles.close}>
        <Button kind="tertiary" size="extra-small" label={spoken.close} iconLeft={Cross} onPress={onClose} />
      </View>
    </View>
  );
}

/**
 * A long title shrinks and wraps instead of pushing the button out.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  title: { flexShrink: 1, paddingTop: 16, paddingLeft: 8, paddingBottom: 8 },
  close: { paddingTop: 4 },
});
