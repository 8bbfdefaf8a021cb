/*
 * Tries the scheme check on permitted and refused addresses. Among the refused are a permitted
 * scheme further along in the text, and a leading space or a line break, which browsers drop when
 * they parse an address.
 */
import { isOpenable } from './isOpenable';

test.each([
  ['https://tarvelino.example', true],
  ['HTTP://tarvelino.example', true],
  ['tel:+390212345', true],
  ['mailto:a@b.example', true],
  ['whatsapp://send?phone=39', true],
  ['market://details?id=x', true],
  ['itms-apps://itunes.apple.com', true],
  ['javascript:alert("http://x")', false],
  [' javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['intent://x#Intent;end', false],
  ['file:///etc/hosts', false],
  ['tarvelino://authentication?code=1', false],
  ['//tarvelino.example', false],
  ['', false],
])('%j: %s', (url, expected) => {
  expect(isOpenable(url)).toBe(expected);
});
