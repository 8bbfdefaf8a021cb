/*
 * Checks the kit's set of icons without rendering it: each icon is called as a function, and the
 * props of the elements it returns are compared. This covers the names, which drawings are shared,
 * and how paths are coloured and scaled.
 */
import { type IconName, Icons } from '../../kelvora-ui/icons';
import { colors } from '../../kelvora-ui/tokens';

type Path = { props: { d: string; fill?: string; fillRule?: string; stroke?: string } };

/** An icon may be called like any function, without a component around it. */
const draw = (name: IconName) => {
  // The element is the `Svg`; its children are always an array, even for a single path.
  const { props } = Icons[name]({ colorName: 'primaryBlue300' });
  const { children, ...canvas } = props as { children: readonly Path[]; width: number; viewBox: string };
  return { canvas, paths: children.map((path) => path.props) };
};

test('there are 126 icons in the order of their names, and they stay as they are', () => {
  const names = Object.keys(Icons);
  expect(names).toHaveLength(126);
  // The default sort goes by character codes, so digits come before letters and capitals before
  // small letters.
  expect(names).toEqual([...names].sort());
  expect(Object.isFrozen(Icons)).toBe(true);
});

test('only these share a drawing', () => {
  const names = Object.keys(Icons) as IconName[];
  const outline = (name: IconName) =>
    draw(name)
      .paths.map(({ d }) => d)
      .join();
  // Groups keep the order in which their first name appears, so the expected list follows the
  // order of names too.
  const groups = Map.groupBy(names, outline);
  expect([...groups.values()].filter((group) => group.length > 1)).toEqual([
    ['ArrowLeft16', 'Back16'],
    ['ArrowLeft24', 'Back24'],
    ['Hamburger24Bolder', 'Hamburger24Filled'],
    ['Insights24', 'Insights24Bolder'],
    ['WhatsApp16', 'WhatsApp24'],
  ]);
});

test('paths are filled, but for outlines', () => {
  const color = colors.primaryBlue300;
  expect(draw('Cancel24').paths).toEqual([expect.objectContaining({ fill: color, fillRule: 'evenodd' })]);
  // This path names its own fill rule; one given as bare data gets `evenodd`.
  expect(draw('User24Filled').paths[1]).toMatchObject({ fill: color, fillRule: 'nonzero' });
  expect(draw('TopPro16').paths).toEqual([expect.objectContaining({ stroke: color, strokeWidth: 1.5 })]);
  // The property has to be missing, so that the canvas's `fill="none"` holds and only the outline
  // is drawn.
  expect(draw('TopPro16').paths[0]).not.toHaveProperty('fill');
  // The width comes from the digits in the name, the view box from the drawing, which is thus
  // scaled from 22 units to 16.
  expect(draw('WhatsApp16').canvas).toMatchObject({ width: 16, viewBox: '0 0 22 22' });
});
