import assert from 'node:assert/strict';
import { test } from 'node:test';
import { isSamePhoneNumber } from './phoneNumbers.ts';

test('a number is the same however the app writes it', () => {
  // In a query, a "+" that isn't encoded arrives as a blank.
  for (const written of ['347 123 4567', '+39 3471234567', '0039 347 1234567', ' 393471234567']) {
    assert.ok(isSamePhoneNumber(written, '3471234567'), written);
  }
  // A number may begin like a country's prefix.
  assert.ok(isSamePhoneNumber('3912345678', '+39 391 234 5678'));
  assert.ok(isSamePhoneNumber('02 1234567', '+39 021234567'));
  assert.ok(!isSamePhoneNumber('3471234567', '3471234568'));
});
