/*
 * The first number that differs decides: "3.31" breaks because 30 is below 31, while "soon" parses
 * to NaN, and 3 < NaN is false.
 */
import { packageManifest } from '@/legacy/environment/environment';
import { isVersionBreaking } from './isVersionBreaking';

it.each([
  ['3.30.0', false],
  ['v3.30.1', true],
  ['3.31', true],
  ['3.30', false],
  ['4', true],
  ['2.99.99', false],
  ['soon', false],
])('version 3.30.0 where %s is the oldest supported: breaking is %s', (minimum, isBreaking) => {
  jest.replaceProperty(packageManifest, 'version', '3.30.0');
  expect(isVersionBreaking(minimum)).toBe(isBreaking);
  jest.restoreAllMocks();
});
