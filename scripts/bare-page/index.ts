import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Pressable, Text } from 'react-native';

/** The least that this stack can show: what the app's own figures are measured against. */
const BarePage = () => createElement(Pressable, { role: 'button' }, createElement(Text, null, 'Bare page'));

registerRootComponent(BarePage);
