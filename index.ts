import '@/native/randomValues';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { RootComponent } from '@/native/RootComponent';
import { startUp } from '@/native/startUp';

startUp();

AppRegistry.registerComponent('tarvelino', () => RootComponent);
// The generated native projects and the browser's page start the component under Expo's own name.
registerRootComponent(RootComponent);
