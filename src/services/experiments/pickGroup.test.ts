/*
 * Pins the draw and the group that follows from it to fixed results, so that a change in the
 * seeding, the sorting or the weighing fails here.
 */
import { getSeededNumber } from './getSeededNumber';
import { pickGroup } from './pickGroup';

const name = 'consumer-request-maker-mario';

// Compared to the last digit: a draw that moves ever so slightly can carry an identity across the
// border between two groups.
it('draws the same numbers as every earlier version', () => {
  expect(getSeededNumber('abc')).toBe(0.7319428070286753);
  expect(getSeededNumber(`u3-${name}`)).toBe(0.05464693887912191);
  expect(getSeededNumber(`u1-${name}`)).toBe(0.5547540245367187);
  expect(getSeededNumber('u3-merchant-onboarding')).toBe(0.38257325747943216);
});

// For u1 the draw of 0.5547… out of 100 gives position 55; control takes off 50, and variant takes
// the remaining 5 below zero.
it.each([
  [{ control: 50, variant: 50 }, 'u3', 'control'],
  [{ variant: 50, control: 50 }, 'u1', 'variant'],
  // Capitals come first, whatever a dictionary says.
  [{ control: 1, VARIANT: 99 }, 'u3', 'VARIANT'],
  [{ control: 0, variant: 100 }, 'u3', 'variant'],
  [{ control: 0, variant: 0 }, 'u3', undefined],
  [{}, 'u3', undefined],
])('gives of %j to %s the group %s', (groups, identity, group) => {
  expect(pickGroup({ groups, name }, identity)).toBe(group);
});

it.each([-1, 0.5, Number.NaN])('refuses the weight %d', (weight) => {
  expect(() => pickGroup({ groups: { control: 1, variant: weight }, name }, 'u3')).toThrow('weight');
});
