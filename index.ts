import '@/native/randomValues';
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { RootComponent } from '@/native/RootComponent';
import { startUp } from '@/native/startUp';

let Root: ComponentType = RootComponent;

// `npm run gallery` shows the component kits in place of the app. A released build holds none of it.
if (__DEV__ && process.env.EXPO_PUBLIC_GALLERY) {
  Root =
    process.env.EXPO_PUBLIC_GALLERY === 'older'
      ? require('./src/legacy/ui/gallery/Gallery').Gallery
      : require('./src/design/gallery/Gallery').Gallery;
}

startUp();

AppRegistry.registerComponent('tarvelino', () => Root);
// The generated native projects and the browser's page start the component under Expo's own name.
registerRootComponent(Root);
