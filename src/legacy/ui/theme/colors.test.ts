/*
 * Pins the hover colours derived from the palette: a step moves to the next lighter one, as
 * `red900` to `red600`, and names without one stay.
 */
import { type ColorName, colors, colorsHover, isNewColor } from './colors';

test.each<[ColorName, ColorName]>([
  ['blue050', 'blue050'],
  ['blue100', 'blue050'],
  ['lightBlue600', 'lightBlue300'],
  ['red900', 'red600'],
  ['overlay', 'overlay'],
  ['transparent', 'transparent'],
  ['white', 'white'],
])('under a pointer %s turns into %s', (name, lighter) => expect(colorsHover[name]).toBe(colors[lighter]));

// `toString` is inherited by every object, so only own keys may count.
test('white alone belongs to both palettes', () => {
  expect(Object.keys(colors)).toHaveLength(33);
  expect(Object.keys(colors).filter(isNewColor)).toEqual(['white']);
  expect(isNewColor('toString')).toBe(false);
});
