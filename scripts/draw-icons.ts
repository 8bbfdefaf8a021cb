/**
 * Writes the drawings of the design system's icons: `node scripts/draw-icons.ts`.
 * Most glyphs come from an open icon family; what it lacks is built here from simple shapes.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/**
 * An ES module has no require of its own; this one finds the icon family's files wherever the
 * package is installed.
 */
const { resolve } = createRequire(import.meta.url);
/**
 * Resolved against this script, so the working directory doesn't matter.
 */
const target = new URL('../src/design/shared/icons/drawings.ts', import.meta.url);

type Size = 12 | 16 | 24;
type Point = readonly [x: number, y: number];
/** A path command with absolute coordinates; an arc keeps its radius and flags before its end point. */
type Segment = { command: string; flags?: readonly number[]; points: readonly Point[] };
/**
 * A plain string is just the path's data. With `stroke`, the data is a centre line to be drawn, as
 * in RightChevron24, and not an outline to be filled.
 */
type Path = string | { d: string; fillRule?: 'nonzero'; stroke?: 'mitred' | 'square' };
type Drawing = Path | { viewBox?: number; paths: readonly Path[] };

// Paths

const parse = (d: string): Segment[] => {
  let [x, y] = [0, 0];
  // Where the open subpath began. Z brings the pen back here, and a relative command after it
  // counts from this point.
  let start: Point = [0, 0];
  // The letter e is left out of the commands because it belongs to numbers such as 1e-5.
  return [...d.matchAll(/([a-df-z])([^a-df-z]*)/gi)].flatMap(([, letter = '', rest = '']) => {
    const command = letter.toUpperCase();
    const relative = letter !== command;
    // Numbers may touch: "1.5.5-2" gives 1.5, .5 and -2. The flags of an arc must stand apart,
    // since "01.5" would be read as one number.
    const numbers = (rest.match(/-?(\d*\.\d+|\d+)(e-?\d+)?/g) ?? []).map(Number);
    // How many numbers one segment takes. A longer list repeats the command, so "l1 2 3 4" becomes
    // two lines.
    const size = { M: 2, L: 2, T: 2, H: 1, V: 1, Q: 4, C: 6, A: 7, Z: 0 }[command] ?? 0;
    const segments: Segment[] = [];
    // Z has no numbers, so the lower bound of 1 lets it through once, and the step of 1 in place
    // of 0 ends the loop.
    for (let at = 0; at < Math.max(numbers.length, 1); at += size || 1) {
      const values = numbers.slice(at, at + size);
      // Taken anew for each segment but not for each point: the control points of a relative curve
      // all count from where that curve starts.
      const origin: Point = relative ? [x, y] : [0, 0];
      if (command === 'Z') {
        [x, y] = start;
        segments.push({ command, points: [] });
        continue;
      }
      // Takes the two radii, the rotation and the two flags off the front, which leaves only the
      // end point in `values`.
      const flags = command === 'A' ? values.splice(0, 5) : undefined;
      // H and V lack one coordinate, which is filled in so that the pen keeps it. From 3 4, "h5"
      // becomes 5 0 and, with the origin added, 8 4; an absolute "H5" takes the pen's own y and
      // gives 5 4.
      if (command === 'H') values.push(relative ? 0 : y);
      if (command === 'V') values.unshift(relative ? 0 : x);
      const points = Array.from(
        { length: values.length / 2 },
        (_, index): Point => [origin[0] + (values[index * 2] ?? 0), origin[1] + (values[index * 2 + 1] ?? 0)],
      );
      [x, y] = points.at(-1) ?? [x, y];
      // Further pairs after a move are lines by the rules of SVG: "M1 2 3 4" moves to 1 2 and
      // draws to 3 4. They must not shift `start`, or Z would close to the wrong point.
      const later = command === 'M' && at > 0;
      if (command === 'M' && !later) start = [x, y];
      segments.push({ command: 'HV'.includes(command) || later ? 'L' : command, flags, points });
    }
    return segments;
  });
};

/**
 * Begins a new list at each M. Whatever stands before the first M is dropped, and `flat()` joins
 * the lists again.
 */
const subpaths = (segments: readonly Segment[]): Segment[][] =>
  segments.reduce<Segment[][]>((all, segment) => {
    if (segment.command === 'M') all.push([]);
    all.at(-1)?.push(segment);
    return all;
  }, []);

/**
 * `turn` is in radians, and `dx` and `dy` are in the units of the result, as they are added after
 * scaling.
 */
type Placement = { scale: number; dx: number; dy: number; turn?: number };

/**
 * Scales and turns about the origin, then shifts. To turn a shape about its own middle, that
 * middle must lie on the origin first. Of an arc's flags only the two radii change; its rotation
 * stays, which is right for circles.
 */
const place = ({ scale, dx, dy, turn = 0 }: Placement, segments: readonly Segment[]): Segment[] => {
  const [cos, sin] = [Math.cos(turn) * scale, Math.sin(turn) * scale];
  return segments.map(({ command, flags, points }) => ({
    command,
    flags: flags && [(flags[0] ?? 0) * scale, (flags[1] ?? 0) * scale, ...flags.slice(2)],
    points: points.map(([x, y]) => [x * cos - y * sin + dx, x * sin + y * cos + dy]),
  }));
};

/**
 * Two decimals, no zero before the point, and a space only where no minus sign parts the numbers:
 * 0.5, -0.25, 3 becomes ".5-.25 3". The way through Number also turns "-0.00" into "0".
 */
const format = (numbers: readonly number[]) =>
  numbers
    .map((value) => String(Number(value.toFixed(2))).replace(/^(-?)0\./, '$1.'))
    .reduce((text, number) => (text && !number.startsWith('-') ? `${text} ${number}` : text + number), '');

/** Relative commands, each measured from the rounded end of the one before, so that no error adds up. */
const write = (segments: readonly Segment[]): string => {
  let at: Point = [0, 0];
  let start: Point = [0, 0];
  const round = (value: number) => Math.round(value * 100) / 100;
  return segments
    .map(({ command, flags = [], points }) => {
      // Only Z has no points. The pen must go back to `start` here, as the next relative step is
      // measured from there.
      const end = points.at(-1);
      if (!end) {
        at = start;
        return 'z';
      }
      // Points at 0, 1/3, 2/3 and 1 are rounded to 0, .33, .67 and 1, so the steps are .33, .34
      // and .33 and still add up to 1.
      const rounded = points.map(([x, y]): Point => [round(x), round(y)]);
      const steps = rounded.map(([x, y]): Point => [x - at[0], y - at[1]]);
      at = rounded.at(-1) ?? at;
      // Moves stay absolute, so each subpath can be read, and joined to other paths, without
      // knowing where the one before ended.
      if (command === 'M') {
        start = at;
        return `M${format(at)}`;
      }
      const [dx, dy] = steps[0] ?? [0, 0];
      // The difference of two rounded numbers can be off by a tiny fraction, so it is rounded
      // again before it is compared with 0.
      if (command === 'L' && round(dy) === 0) return `h${format([dx])}`;
      if (command === 'L' && round(dx) === 0) return `v${format([dy])}`;
      return command.toLowerCase() + format([...flags, ...steps.flat()]);
    })
    .join('');
};

// The icon family: 960 units square, the origin at the lower left

type Weight = 500 | 700;

const family = (name: string, weight: Weight = 500): Segment[] => {
  // The space before `d=` keeps the search from matching the end of another attribute, such as
  // `id=`.
  const svg = readFileSync(resolve(`@material-symbols/svg-${weight}/rounded/${name}.svg`), 'utf8');
  const path = parse(/ d="([^"]+)"/.exec(svg)?.[1] ?? '');
  // The family's paths carry leftovers without any area.
  const isDrawn = (subpath: Segment[]) =>
    [0, 1].every((axis) => new Set(subpath.flatMap(({ points }) => points.map((point) => point[axis]))).size > 1);
  // The family draws above its origin, at y from -960 to 0. The shift brings that to 0 to 960,
  // with the middle at 480 480, which `placementIn` and `turned` count on.
  return subpaths(place({ scale: 1, dx: 0, dy: 960 }, path))
    .filter(isDrawn)
    .flat();
};

/** Small icons take more of the glyph's margin away, so that their lines don't get thin. */
const margins: Readonly<Record<Size, number>> = { 12: 130, 16: 64, 24: 0 };

/**
 * Scales about the glyph's middle. At size 16 the margin leaves 480 - 64 = 416 units to each side,
 * so the scale is 8 / 416. A glyph whose points reach 440 gets 8 / 440 instead and ends at the
 * edge without being cut off.
 */
const placementIn = (size: Size, glyph: readonly Segment[]): Placement => {
  const reach = Math.max(...glyph.flatMap(({ points }) => points.flat()).map((value) => Math.abs(value - 480)));
  const scale = size / 2 / Math.max(480 - margins[size], reach);
  return { scale, dx: size / 2 - 480 * scale, dy: size / 2 - 480 * scale };
};

const fit = (size: Size, glyph: readonly Segment[]) => write(place(placementIn(size, glyph), glyph));

/** The glyph in two paths: its first outline and the rest. */
const fitInTwo = (size: Size, glyph: readonly Segment[]): [string, string] => {
  const [first = [], ...rest] = subpaths(glyph);
  // Measured on the whole glyph, so that both parts keep their places towards each other.
  const placement = placementIn(size, glyph);
  return [write(place(placement, first)), write(place(placement, rest.flat()))];
};

/** Glyph, its name in the family, and the sizes and variants that come from there. */
const fromFamily = [
  ['AlertCircleFull', 'error-fill', '16 24'],
  ['ArrowLeft', 'arrow_back', '16 24'],
  ['ArrowRight', 'arrow_forward', '16 24'],
  ['ArrowUp', 'arrow_upward', '16 24'],
  ['Back', 'arrow_back', '16 24 24Bolder'],
  ['Calendar', 'calendar_today', '16'],
  ['Camera', 'photo_camera', '16 24'],
  ['Cancel', 'close', '16 24 24Bolder'],
  ['Checkmark', 'check', '12 16 24'],
  ['Clock', 'schedule', '16 24'],
  ['CreditCard', 'credit_card', '24'],
  ['Delete', 'delete', '16 24'],
  ['DownArrowSelect', 'keyboard_arrow_down', '16'],
  ['Download', 'download', '16'],
  ['Euro', 'euro_symbol', '16 24'],
  ['Hamburger', 'menu', '16 24'],
  ['HidePassword', 'visibility_off', '16 24'],
  ['Hired', 'handshake', '16 24'],
  ['Inbox', 'inbox', '16 24 24Bolder 24Filled'],
  ['Info', 'info', '16 24'],
  ['Job', 'work', '16 24'],
  ['LightBulb', 'lightbulb', '16 24'],
  ['LocationPin', 'location_on', '16 24 24Bolder'],
  ['LockClosed', 'lock', '16 24'],
  ['Minus', 'remove', '16 24'],
  ['Navigation', 'near_me', '16 24'],
  ['NotificationBell', 'notifications', '16 24'],
  ['Pause', 'pause_circle', '16 24'],
  ['Phone', 'call', '16 24'],
  ['Plus', 'add', '16 24'],
  ['Refresh', 'sync', '16 24'],
  ['RightChevron', 'chevron_right', '16'],
  ['Search', 'search', '16 24 24Bolder'],
  ['Services', 'assignment', '16 24 24Bolder 24Filled'],
  ['ShieldCheck', 'verified_user', '16 24'],
  ['ShowPassword', 'visibility', '16 24'],
  ['Unavailable', 'do_not_disturb_on-fill', '16 24'],
  ['Upload', 'add_circle', '16 24 24Bolder 24Filled'],
  ['User', 'person', '16 24 24Bolder'],
  ['Verified', 'task_alt', '16 24'],
  ['Warning', 'priority_high', '12 16'],
  ['Write', 'border_color', '16 24'],
] as const;

/**
 * Each form gives one drawing, and its text ends the name: "24Bolder" of Back is Back24Bolder, at
 * size 24 and weight 700, since parseInt stops at the first letter. "24Filled" reads the family's
 * "-fill" file. Size 12 gets the heavier weight even without "Bolder".
 */
const familyDrawings = fromFamily.flatMap(([glyph, source, forms]) =>
  forms.split(' ').map((form): [string, Drawing] => {
    const size = Number.parseInt(form, 10) as Size;
    const name = form.endsWith('Filled') ? `${source}-fill` : source;
    const weight = form.endsWith('Bolder') || size === 12 ? 700 : 500;
    return [`${glyph}${form}`, fit(size, family(name, weight))];
  }),
);

// Shapes for the rest. Shapes that overlap would cut holes into each other, so lines are what cells leave of an outline

const tidy = (d: string) => write(parse(d));

/**
 * Two half circles, because an arc that ends where it starts draws nothing.
 */
const disc = (x: number, y: number, r: number) =>
  tidy(`M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`);

/** A shape with rounded corners, which are given as "x y x y …" */
const polygon = (radius: number, coordinates: string): string => {
  const corners = [...coordinates.matchAll(/(\S+) (\S+)/g)].map(([, x, y]): Point => [Number(x), Number(y)]);
  const towards = ([x, y]: Point, [toX, toY]: Point): Point => {
    const length = Math.hypot(toX - x, toY - y);
    // At most half of the edge, so that the curves of two neighbouring corners can't overlap: a
    // radius of 1 on an edge of 1.2 cuts .6. Neighbouring corners must differ, or the length is 0.
    const cut = Math.min(radius, length / 2) / length;
    return [x + (toX - x) * cut, y + (toY - y) * cut];
  };
  // Each corner is a curve with the corner itself as control point. `at(-1)` and the remainder
  // close the round between the last corner and the first.
  const rounded = corners.map((corner, index) => {
    const before = corners.at(index - 1) ?? corner;
    const after = corners[(index + 1) % corners.length] ?? corner;
    return `${towards(corner, before)}Q${corner} ${towards(corner, after)}`;
  });
  return tidy(`M${rounded.join('L')}z`);
};

/**
 * The radius is half the shorter side, which makes the ends fully round: 1 for a bar of 18 by 2.
 */
const box = (x: number, y: number, width: number, height: number) =>
  polygon(Math.min(width, height) / 2, `${x} ${y} ${x + width} ${y} ${x + width} ${y + height} ${x} ${y + height}`);

/** A line with a knob on it, as one outline and the knob's hole. */
const slider = (left: number, right: number, y: number, knob: number, radius: number, width: number) => {
  const half = width / 2;
  // How far from the knob's middle the line's edges meet its circle: 2.51 for a radius of 2.7 and
  // a width of 2. The radius must be more than half the width. The round caps add that half beyond
  // `left` and `right`.
  const reach = Math.sqrt(radius ** 2 - half ** 2);
  const arc = `A${radius} ${radius} 0 0 1`;
  const cap = `A${half} ${half} 0 0 1`;
  const [top, bottom] = [y - half, y + half];
  const over = `M${left} ${top}L${knob - reach} ${top}${arc} ${knob + reach} ${top}L${right} ${top}${cap} ${right} ${bottom}`;
  const back = `L${knob + reach} ${bottom}${arc} ${knob - reach} ${bottom}L${left} ${bottom}${cap} ${left} ${top}z`;
  return tidy(over + back) + disc(knob, y, radius - width);
};

/** A ring that is open at the bottom, by the given angle to each side. */
const openRing = (centre: number, radius: number, width: number, angle: number) => {
  // The point at radius `r`, counted from straight down; `side` is -1 for left and 1 for right.
  // The outline runs over the top along the outer edge and back along the inner one, with a round
  // cap at each end.
  const at = (r: number, side: number) => [centre + side * r * Math.sin(angle), centre + r * Math.cos(angle)];
  const [outer, inner, cap] = [radius + width / 2, radius - width / 2, width / 2];
  return tidy(
    `M${at(outer, -1)}A${outer} ${outer} 0 1 1 ${at(outer, 1)}A${cap} ${cap} 0 0 1 ${at(inner, 1)}` +
      `A${inner} ${inner} 0 1 0 ${at(inner, -1)}A${cap} ${cap} 0 0 1 ${at(outer, -1)}z`,
  );
};

/** A glyph as part of a drawing: its middle and its size, both in the drawing's units. */
const part = (name: string, x: number, y: number, size: number, weight: Weight = 500) =>
  write(place({ scale: size / 960, dx: x - size / 2, dy: y - size / 2 }, family(name, weight)));

/** A drawing for 24 units in 16. */
const small = (d: string) => write(place({ scale: 2 / 3, dx: 0, dy: 0 }, parse(d)));

/** The calendar's page, whose lower right corner curls up. `line` is the width of its lines. */
const calendar = (line: number, isSolid: boolean) => {
  const [left, top, right, bottom, curl, head] = [3, 4.2, 21, 21.2, 7.4, 9.2];
  // The two binding rings are bumps in the sheet's own outline, four corners each, so they don't
  // overlap it.
  const rings = [7.2, 16.8].flatMap((x) => [x - line / 2, top, x - line / 2, 2, x + line / 2, 2, x + line / 2, top]);
  const sheet = polygon(
    0.8,
    `${left} ${top} ${rings.join(' ')} ${right} ${top} ${right} ${bottom - curl} ${right - curl} ${bottom} ${left} ${bottom}`,
  );
  // The fold is a triangular hole in the sheet, and a strip as wide as `crease` stays on its three
  // sides. The factor 1 + √2 keeps the long side that far from the sheet's slanted edge.
  const crease = line * 0.75;
  const slant = crease * (1 + Math.SQRT2);
  const [foldX, foldY] = [right - curl + crease, bottom - curl + crease];
  const fold = polygon(0.2, `${foldX} ${foldY} ${right - slant} ${foldY} ${foldX} ${bottom - slant}`);
  const cell = (corners: string) => polygon(0.2, corners);
  if (isSolid) return sheet + fold;
  // The cells are holes too, and the sheet between them makes the lines. For a line of 1.7 the
  // upper cell ends at 8.35 and the lower one starts at 10.05. The lower one leaves out the corner
  // with the curl.
  const [inLeft, inRight] = [left + line, right - line];
  return (
    sheet +
    fold +
    cell(
      `${inLeft} ${top + line} ${inRight} ${top + line} ${inRight} ${head - line / 2} ${inLeft} ${head - line / 2}`,
    ) +
    cell(
      `${inLeft} ${head + line / 2} ${inRight} ${head + line / 2} ${inRight} ${bottom - curl} ${right - curl} ${bottom - curl} ${right - curl} ${bottom - line} ${inLeft} ${bottom - line}`,
    )
  );
};

/**
 * The inner outline is a hole that leaves the walls. The roof falls 6.9 over 9.2, a slope of .75,
 * so a line must be 1.25 times as high there to look equally thick. At the inner wall that comes
 * to half a line below the outer eaves.
 */
const house = (line: number) =>
  polygon(1, '12 2 21.2 8.9 21.2 21.5 2.8 21.5 2.8 8.9') +
  polygon(
    0.2,
    `12 ${2 + line * 1.25} ${21.2 - line} ${8.9 + line * 0.5} ${21.2 - line} ${21.5 - line} ${2.8 + line} ${21.5 - line} ${2.8 + line} ${8.9 + line * 0.5}`,
  ) +
  part('eco', 12, 13.9, 11.5, 700);

const shoulders = tidy('M7.3 18.4c0-3.1 2.1-4.6 4.7-4.6 2.6 0 4.7 1.5 4.7 4.6-2.9 1.9-6.5 1.9-9.4 0z');

/**
 * The parts must stay clear of each other: the head ends at 12.1 and the shoulders start at 13.8.
 */
const consumer = (line: number) => openRing(12, 9.5, line, 0.62) + disc(12, 9, 3.1) + shoulders;

const credits = (line: number) => {
  // Drawn about the origin, so that the quarter turn back moves the opening from the bottom to the
  // right before the shift to the middle. It lies inside the inner disc's hole and is therefore
  // filled again.
  const letter = parse(openRing(0, 4.1, line, 0.85));
  const open = write(place({ scale: 1, dx: 12, dy: 12, turn: -Math.PI / 2 }, letter));
  return disc(12, 12, 10) + disc(12, 12, 10 - line) + open;
};

/**
 * The cap ends at 9.6 and the face starts at 10.3; the gap between them is what shows the brim.
 */
const merchant = (line: number) =>
  openRing(12, 9.5, line, 0.62) +
  tidy('M8.9 8.3a3.1 3.1 0 0 1 6.2 0h1.5a.65.65 0 0 1 0 1.3H8.9z') +
  tidy('M9.1 10.3h5.8a2.9 2.9 0 0 1-5.8 0z') +
  shoulders;

const filter = (line: number) =>
  slider(3, 21, 5.5, 15.5, 2.7, line) + slider(3, 21, 12, 8.5, 2.7, line) + slider(3, 21, 18.5, 15.5, 2.7, line);

/**
 * Each bar is centred on 5, 12 or 19 and ends at 21, so another width keeps the spacing and the
 * base.
 */
const bars = (width: number) =>
  box(5 - width / 2, 12, width, 9) + box(12 - width / 2, 3, width, 18) + box(19 - width / 2, 8, width, 13);

const quickResponse = part('acute', 12, 12.4, 24) + box(12.9, 1.3, 4.4, 1.6);

/** A document, its two lines, and the tray it stands in. */
const request = (line: number): string[] => [
  polygon(
    0.4,
    `6 12 6 2.4 18 2.4 18 12 ${18 - line} 12 ${18 - line} ${2.4 + line} ${6 + line} ${2.4 + line} ${6 + line} 12`,
  ),
  box(9.4, 6, 5.2, line * 0.9),
  box(9.4, 9.4, 5.2, line * 0.9),
  polygon(0.8, '2.6 13.6 7.8 13.6 9.2 16.2 14.8 16.2 16.2 13.6 21.4 13.6 21.4 21.8 2.6 21.8') +
    polygon(
      0.2,
      `${2.6 + line} ${13.6 + line} 6.8 ${13.6 + line} 8.2 ${16.2 + line} 15.8 ${16.2 + line} 17.2 ${13.6 + line} ${21.4 - line} ${13.6 + line} ${21.4 - line} ${21.8 - line} ${2.6 + line} ${21.8 - line}`,
    ),
];

/** A magnifying glass whose ring and handle are one outline. */
const magnifier = (radius: number, line: number) => {
  // The ring's middle is the origin and the handle lies level, which keeps the numbers simple; the
  // turn by an eighth then points it to the lower right.
  const half = line / 2;
  const reach = Math.sqrt(radius ** 2 - half ** 2);
  const outline = `M${reach} ${-half}A${radius} ${radius} 0 1 0 ${reach} ${half}L15.6 ${half}a${half} ${half} 0 0 0 0 ${-line}z`;
  return write(place({ scale: 1, dx: 9.8, dy: 9.8, turn: Math.PI / 4 }, parse(outline + disc(0, 0, radius - line))));
};

const whatsApp = {
  paths: [
    tidy('M.9 21.2l1.4-5.1A9.9 9.9 0 1 1 6.2 19.8zM3.5 18.6l3-.8a8.1 8.1 0 1 0-2.2-2.2z'),
    part('call-fill', 11.1, 10.9, 12),
  ],
};

/**
 * Moves the glyph's middle to the origin, turns it and moves it back. It stays in the family's
 * units, so `fit` measures the turned shape.
 */
const turned = (glyph: readonly Segment[], turn: number) =>
  place({ scale: 1, dx: 480, dy: 480, turn }, place({ scale: 1, dx: -480, dy: -480 }, glyph));

const paperClip = turned(family('attach_file'), Math.PI / 4);
/**
 * Relies on the order of the outlines in the family's file: the first one is taken for the head.
 */
const [head, torso] = fitInTwo(24, family('person-fill'));

const ownDrawings: Readonly<Record<string, Drawing>> = {
  Attachment16: fit(16, paperClip),
  Attachment24: fit(24, paperClip),
  BreadcrumbArrow12: { d: fit(12, family('chevron_right', 700)), fillRule: 'nonzero' },
  Calendar24: calendar(1.7, false),
  Calendar24Bolder: calendar(2.2, false),
  Calendar24Filled: calendar(1.7, true),
  Consumer16: small(consumer(2)),
  Consumer24: consumer(1.7),
  Credits16: small(credits(2)),
  Credits24: credits(1.7),
  Credits24Bolder: credits(2.3),
  Ecobonus16: small(house(2)),
  Ecobonus24: house(1.7),
  Filter16: small(filter(2)),
  Filter24: filter(1.7),
  Hamburger24Bolder: box(3, 5, 18, 2) + box(3, 11, 18, 2) + box(3, 17, 18, 2),
  Hamburger24Filled: box(3, 5, 18, 2) + box(3, 11, 18, 2) + box(3, 17, 18, 2),
  Insights16: small(bars(2.4)),
  Insights24: bars(2),
  Insights24Bolder: bars(2),
  Insights24Filled: bars(4),
  Merchant16: small(merchant(2)),
  Merchant24: merchant(1.7),
  QuickResponse16: small(quickResponse),
  QuickResponse24: quickResponse,
  Request16: small(request(2).join('')),
  Request24: { paths: request(1.7) },
  RightChevron24: { d: 'M9.5 6.5 15 12l-5.5 5.5', stroke: 'square' },
  Search24Filled: magnifier(7.6, 3.2),
  ShieldCheck12: { paths: fitInTwo(12, family('verified_user', 700)) },
  TopPro16: { d: 'M4.75 2.5h6.5l3 3.75L8 13.75 1.75 6.25zM1.75 6.25h12.5', stroke: 'mitred' },
  TopPro24: {
    d: 'M7 3.5h10l4.75 5.75L12 20.75 2.25 9.25zM2.25 9.25h19.5M12 3.5 8 9.25l4 11.5 4-11.5z',
    stroke: 'mitred',
  },
  User24Filled: { paths: [head, { d: torso, fillRule: 'nonzero' }] },
  WhatsApp16: { viewBox: 22, ...whatsApp },
  WhatsApp24: whatsApp,
};

/**
 * No name may stand in both sets, as only one of the two drawings would remain. Sorting keeps the
 * written file independent of the order of the tables.
 */
const drawings = Object.fromEntries(
  [...familyDrawings, ...Object.entries(ownDrawings)].sort(([a], [b]) => (a < b ? -1 : 1)),
);

// Replaces the whole file, so changes made there by hand are lost. It comes last: a glyph that
// can't be read stops the script before anything is written.
writeFileSync(
  target,
  `import { nameDrawings } from './Drawing';

// Written by scripts/draw-icons.ts. The number in a name is the size of the drawing.
export const drawings = nameDrawings(${JSON.stringify(drawings, null, 2)});
`,
);
