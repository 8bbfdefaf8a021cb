/*
 * Stacks the gallery's sections in one scrolling page and supplies what they depend on. Both kits'
 * providers wrap everything with the same country, and the toast and dialog providers sit inside
 * them because sections such as Bars call their hooks.
 */
import { useEffect } from 'react';
import { fonts } from '@/device/fonts';
import { Flex } from '../kelvora-ui/Flex';
import { KelvoraProvider } from '../kelvora-ui/KelvoraProvider';
import { ScrollView } from '../kelvora-ui/ScrollView';
import { Toasts } from '../kelvora-ui/Toasts';
import { ToastsProvider } from '../kelvora-ui/ToastsProvider';
import { DialogProvider } from '../ui-toolkit/DialogProvider';
import { UIToolkitProvider } from '../ui-toolkit/UIToolkitProvider';
import { Bars } from './Bars';
import { Buttons } from './Buttons';
import { Choices } from './Choices';
import { Fields } from './Fields';
import { Navigation } from './Navigation';
import { Notices } from './Notices';
import { Pieces } from './Pieces';
import { Searches } from './Searches';
import { Sheets } from './Sheets';
import { Tokens } from './Tokens';

/** Every component of both kits on one page, to look at while building them. */
export function Gallery() {
  // The empty dependency list ties font loading to mounting, not to each render. The first render
  // does not wait for it.
  useEffect(() => {
    fonts.load();
  }, []);
  // Toasts has to stay inside ToastsProvider, but it sits beside the scrolling page, so it does
  // not scroll away with the sections.
  return (
    <KelvoraProvider country="IT">
      <UIToolkitProvider country="IT">
        <ToastsProvider>
          <DialogProvider>
            <ScrollView style={{ flex: 1 }}>
              <Flex background="white900" p={16}>
                <Sheets />
                <Searches />
                <Fields />
                <Choices />
                <Notices />
                <Navigation />
                <Bars />
                <Buttons />
                <Pieces />
                <Tokens />
              </Flex>
            </ScrollView>
          </DialogProvider>
          <Toasts />
        </ToastsProvider>
      </UIToolkitProvider>
    </KelvoraProvider>
  );
}
