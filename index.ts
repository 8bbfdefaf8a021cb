import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { RootComponent } from '@/native/RootComponent';

AppRegistry.registerComponent('tarvelino', () => RootComponent);
// The generated native projects and the browser's page start the component under Expo's own name.
registerRootComponent(RootComponent);
