import { Text } from 'react-native';

/** Separates texts within a line. */
export const Space = () => <Text> </Text>;
