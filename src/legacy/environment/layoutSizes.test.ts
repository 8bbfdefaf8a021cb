/*
 * Checks the height of dialogs and of the network status bar against worked numbers for a tablet
 * and some phones.
 */
import { Map } from '@/services/collections/immutable';
import { getNativeModalHeight, getSafeNetworkStatusBarHeight, isNotched } from './layoutSizes';

const tablet = {
  deviceKeyboard: Map({ height: 0, open: false }),
  screenHeight: 768,
  screenWidth: 1024,
  windowHeight: 768,
  windowWidth: 1024,
};
const upright = { ...tablet, screenHeight: 1024, screenWidth: 768, windowHeight: 1024, windowWidth: 768 };
/**
 * Takes 300 of the window's height: 468 are left in landscape, 724 in portrait.
 */
const typing = { deviceKeyboard: Map({ height: 300, open: true }) };

// Shares are rounded down: 70% of 768 is 537.6 and gives 537, 90% of 468 is 421.2 and gives 421. A
// fixed height is 90% of the room but at most 600, so 691 becomes 600 while 421 stays.
test.each([
  ['a small window', { ...tablet, windowWidth: 600 }, '100%'],
  ['landscape', tablet, '537px'],
  ['portrait', upright, '512px'],
  ['landscape while typing', { ...tablet, ...typing }, '421px'],
  ['portrait while typing', { ...upright, ...typing }, '506px'],
  ['a fixed height', { ...tablet, fixedHeight: true }, '600px'],
  ['a fixed height while typing', { ...tablet, ...typing, fixedHeight: true }, '421px'],
])('the height of a dialog: %s', (_name, room, height) => expect(getNativeModalHeight(room)).toBe(height));

test('a notch takes room from upright screens of known sizes', () => {
  // The same phone lying on its side: 375x812 is not in the list, which holds height before width.
  expect(isNotched({ screenHeight: 375, screenWidth: 812 })).toBe(false);
  // 20 for the bar and 16 for the notch.
  expect(getSafeNetworkStatusBarHeight({ screenHeight: 812, screenWidth: 375 })).toBe(36);
  expect(getSafeNetworkStatusBarHeight({ screenHeight: 740, screenWidth: 360 })).toBe(20);
});
