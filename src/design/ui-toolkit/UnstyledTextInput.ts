export { TextInput as UnstyledTextInput } from 'react-native';
