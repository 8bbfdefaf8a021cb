/*
 * Passes on React Native's links: the one that started the app, and later ones until listening
 * stops.
 */
import { Linking } from 'react-native';
import type { IncomingLinks } from './types';

export const incomingLinks: IncomingLinks = {
  launchUrl: async () => (await Linking.getInitialURL()) ?? null,
  listen: (onUrl) => {
    const subscription = Linking.addEventListener('url', ({ url }) => onUrl(url));
    return () => subscription.remove();
  },
};
