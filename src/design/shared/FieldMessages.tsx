/*
 * Shows an error with an alert icon, and below it a helper text in a quieter colour. The two don't
 * exclude each other, and when both are left out nothing is drawn. The error is a polite live
 * region, so that a screen reader can announce it without interrupting.
 */
import { StyleSheet, View } from 'react-native';
import type { Skinned } from './skin';
import { Text } from './Text';

type Props = { error?: string; helper?: string };

/** What stands below a field: what is wrong with it, then a hint. */
export function FieldMessages<ColorName extends string>({ skin, error, helper }: Props & Skinned<ColorName>) {
  const { AlertCircleFull16 } = skin.icons;
  return (
    <>
      {error && (
        <View aria-live="polite" style={styles.error}>
          <View style={styles.icon}>
            <AlertCircleFull16 colorName={skin.roles.danger} />
          </View>
          <Text skin={skin} kind="bodySMedium" colorName={skin.roles.danger} style={styles.message}>
            {error}
          </Text>
        </View>
      )}
      {helper && (
        <Text skin={skin} kind="bodyS" colorName={skin.roles.secondaryText} style={styles.helper}>
          {helper}
        </Text>
      )}
    </>
  );
}

/**
 * `flexShrink` on the message lets a long error wrap beside its icon instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  error: { flexDirection: 'row', paddingTop: 8 },
  icon: { paddingTop: 3, paddingRight: 4 },
  message: { flexShrink: 1 },
  helper: { paddingTop: 8 },
});
