/*
 * Shows that whole segments are compared, as plain text: `/dashboard/mer` doesn't match
 * `/dashboard/merchant`, and `/:any` isn't a pattern. `/` has no segments, so it lies above every
 * path.
 */
import { isOpenAlready } from './isOpenAlready';

it.each([
  ['/', '/dashboard', true],
  ['/dashboard/merchant', '/dashboard/merchant/inbox', true],
  ['/dashboard/mer', '/dashboard/merchant', false],
  ['/dashboard/merchant/inbox/1', '/dashboard/merchant/inbox', false],
  ['/dashboard?x=1', '/dashboard', false],
  ['/:any', '/dashboard', false],
  ['/(+)', '/dashboard', false],
])('%s on %s: %s', (link, pathname, isOpen) => {
  expect(isOpenAlready(link, pathname)).toBe(isOpen);
});
