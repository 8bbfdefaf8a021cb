/*
 * Checks how the mixins turn short properties into styles. What matters is which declaration wins:
 * the order of the rows and the prefix for the window's width decide, not the order in which
 * properties are written.
 */
import { borderMixin, paddingMixin, textMixin } from '../kelvora-ui/mixins';

const sides = (paddingTop: number, paddingRight: number, paddingBottom: number, paddingLeft: number) => ({
  paddingTop,
  paddingRight,
  paddingBottom,
  paddingLeft,
});

// With `pl: 4, p: 16` the row of `p` is applied first and `pl` then replaces the left side. Rules
// with `md` come after all unprefixed ones, so at 640 `mdPx` beats even `pl`.
test.each([
  ['a side wins over all sides, whatever the order', { pl: 4, p: 16 }, 400, sides(16, 16, 16, 4)],
  ['0 is a value', { px: 24, pl: 0 }, 400, { paddingLeft: 0, paddingRight: 24 }],
  ['an axis wins over all sides', { py: 8, p: 4 }, 400, sides(8, 4, 8, 4)],
  ['md waits for 640', { px: 24, mdPx: 0 }, 639, { paddingLeft: 24, paddingRight: 24 }],
  ['md takes over, even from a single side', { pl: 24, mdPx: 0 }, 640, { paddingLeft: 0, paddingRight: 0 }],
  ['lg wins over md', { lgPx: 8, mdPx: 0 }, 1024, { paddingLeft: 8, paddingRight: 8 }],
])('padding: %s', (_name, props, windowWidth, expected) => {
  expect(paddingMixin(props, windowWidth)).toEqual(expected);
});

test('a border takes its colour from the palette, and any radius clips the children', () => {
  expect(borderMixin({ borderColor: 'grey050', borderSize: 1 }, 400)).toEqual({
    borderColor: 'rgb(240,241,242)',
    borderStyle: 'solid',
    borderWidth: 1,
  });
  // At 639 the `md` radius is left out, and a radius of 0 still clips.
  expect(borderMixin({ borderRadiusTopLeft: 0, mdBorderRadius: 4 }, 639)).toEqual({
    borderTopLeftRadius: 0,
    overflow: 'hidden',
  });
});

// `bodyM` has a letter spacing of 0 and so declares none, which leaves the -1.5 of `headingL`
// standing.
test('a kind for wider windows replaces all but the letter spacing', () => {
  expect(textMixin({ kind: 'headingL', lgKind: 'bodyM' }, 1024)).toEqual({
    fontSize: 16,
    fontWeight: '400',
    lineHeight: 24,
    letterSpacing: -1.5,
  });
});
