export { Text as UnstyledText } from 'react-native';
