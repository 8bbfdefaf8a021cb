import { StyleSheet, Text, View } from 'react-native';

export function RootComponent() {
  return (
    <View style={styles.page}>
      <Text role="heading">Tarvelino</Text>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
