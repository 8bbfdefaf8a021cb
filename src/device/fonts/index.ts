/*
 * Hands Expo's font loader the bundled typefaces, each under the name by which a text style asks
 * for it.
 */
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Lato_400Regular } from '@expo-google-fonts/lato/400Regular';
import { Lato_700Bold } from '@expo-google-fonts/lato/700Bold';
import { Lato_900Black } from '@expo-google-fonts/lato/900Black';
import { loadAsync } from 'expo-font';
import type { Fonts } from './types';

/**
 * The keys are what counts for styles: one that asks for `Formular` gets Inter.
 */
const faces = {
  Formular: Inter_400Regular,
  'Formular-Medium': Inter_500Medium,
  'lato-regular': Lato_400Regular,
  'lato-bold': Lato_700Bold,
  'lato-black': Lato_900Black,
};

/**
 * A failed load resolves too, so whoever waits for it goes on.
 */
export const fonts: Fonts = { load: () => loadAsync(faces).catch(() => undefined) };
