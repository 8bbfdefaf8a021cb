/*
 * Checks which paddings a safe area ends up with in different surroundings, using fixed insets
 * from a fake.
 */
import { render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { safeAreaFake } from '@/device/safe-area/fake';
import { Modal } from './Modal';
import { KeptClear, SafeArea } from './SafeArea';

const Header = ({ children }: PropsWithChildren) => <SafeArea edges={['top']}>{children}</SafeArea>;
const OverTabs = ({ children }: PropsWithChildren) => <KeptClear edges={['bottom']}>{children}</KeptClear>;
/**
 * The outer area keeps all edges clear, yet the modal covers the window anew, so the inner area
 * has to add the insets again.
 */
const Sheet = ({ children }: PropsWithChildren) => (
  <SafeArea>
    <Modal>{children}</Modal>
  </SafeArea>
);

// Each row gives a name, a wrapper, the area's style and the paddings expected. In the second, 47
// + 4 makes 51 at the top, where `paddingTop` goes before `padding`, and 34 + 8 makes 42 below.
test.each([
  ['alone', undefined, {}, { paddingTop: 47, paddingBottom: 34 }],
  ['with padding of its own', undefined, { padding: 8, paddingTop: 4 }, { paddingTop: 51, paddingBottom: 42 }],
  ['within another', Header, {}, { paddingTop: 0, paddingBottom: 34 }],
  ['above a bar', OverTabs, {}, { paddingTop: 47, paddingBottom: 0 }],
  ['in a modal within another', Sheet, {}, { paddingTop: 47, paddingBottom: 34 }],
  ['laid over another', Header, { position: 'absolute' }, { paddingTop: 47, paddingBottom: 34 }],
] as const)('a safe area %s', async (_name, wrapper, style, expected) => {
  safeAreaFake.insets = { top: 47, right: 0, bottom: 34, left: 0 };
  await render(<SafeArea testID="area" style={style} />, { wrapper });
  expect(StyleSheet.flatten(screen.getByTestId('area').props.style)).toMatchObject(expected);
});
