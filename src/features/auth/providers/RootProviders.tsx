/*
 * Nests what pages need in the order in which the parts depend on each other. The design providers
 * get the country, the texts come next, and the experiments hold back everything below them until
 * the look is settled. The toast providers of both looks lie inside that, so a page can use either
 * one.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { KelvoraProvider } from '@/design/kelvora-ui/KelvoraProvider';
import { Toasts } from '@/design/kelvora-ui/Toasts';
import { ToastsProvider as KelvoraToastsProvider } from '@/design/kelvora-ui/ToastsProvider';
import { DialogProvider } from '@/design/ui-toolkit/DialogProvider';
import { ToastsProvider as ToolkitToastsProvider } from '@/design/ui-toolkit/ToastsProvider';
import { UIToolkitProvider } from '@/design/ui-toolkit/UIToolkitProvider';
import { View } from '@/design/ui-toolkit/View';
import { AuthToasts } from '../toasts/AuthToasts';
import { AuthExperimentsProvider } from './AuthExperimentsProvider';
import { useLocalization } from './localization';
import { usePreload } from './PreloadProvider';
import { TranslationsProvider } from './translations';

/** What every page stands on. Draws nothing before the texts are there. */
export const RootProviders = ({ children }: PropsWithChildren) => {
  const { country } = useLocalization();
  const { translations } = usePreload();
  // Both hooks stand above this return. Waiting here also keeps the experiments provider from
  // mounting, though its request is started higher up, by `PreloadProvider`.
  if (!translations) return null;
  return (
    <KelvoraProvider country={country}>
      <UIToolkitProvider country={country}>
        <TranslationsProvider value={translations}>
          <DialogProvider>
            <AuthExperimentsProvider>
              <KelvoraToastsProvider>
                <ToolkitToastsProvider>
                  <AuthToasts />
                  <View style={styles.page}>{children}</View>
                </ToolkitToastsProvider>
                <Toasts />
              </KelvoraToastsProvider>
            </AuthExperimentsProvider>
          </DialogProvider>
        </TranslationsProvider>
      </UIToolkitProvider>
    </KelvoraProvider>
  );
};

/**
 * Lets the page fill the space left over and shrink when there is less.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1, flexShrink: 1 } });
