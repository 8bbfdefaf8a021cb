/*
 * Builds the kit's provider from its translations, and offers a lighter one that supplies only
 * window dimensions.
 */
import type { PropsWithChildren } from 'react';
import { DimensionsProvider } from '@/services/view-helpers/DimensionsProvider';
import { createKitProvider } from '../shared/createKitProvider';
import * as translations from './translations';

/**
 * The whole module is passed, so its export names matter to createKitProvider.
 */
export const KelvoraProvider = createKitProvider(translations);

/** The window's dimensions alone, without texts. */
export function UiOnlyKelvoraProvider({ children }: PropsWithChildren) {
  return <DimensionsProvider>{children}</DimensionsProvider>;
}
