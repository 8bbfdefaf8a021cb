/** Outlines of simple shapes, as the data of a path. Several can be joined into one: `disc(…) + cross(…)`. */

type Point = readonly [x: number, y: number];

const round = (value: number) => Number(value.toFixed(2));

export const oval = (x: number, y: number, radiusX: number, radiusY: number) =>
  `M${round(x - radiusX)} ${y}a${radiusX} ${radiusY} 0 1 1 ${2 * radiusX} 0a${radiusX} ${radiusY} 0 1 1 ${-2 * radiusX} 0z`;

export const disc = (x: number, y: number, radius: number) => oval(x, y, radius, radius);

/** Points as they stand in a drawing: "24,7.5 41,37". */
export const parsePoints = (points: string): readonly Point[] =>
  points.split(' ').map((point) => {
    const [x = 0, y = 0] = point.split(',').map(Number);
    return [x, y];
  });

const close = (points: readonly Point[], radius = 0) => {
  const corners = points.map(([x, y], index) => {
    if (radius === 0) return `${round(x)} ${round(y)}`;
    /** The point of the side to a neighbour at which the rounding begins. */
    const towards = ([otherX, otherY]: Point) => {
      const share = radius / Math.hypot(otherX - x, otherY - y);
      return `${round(x + (otherX - x) * share)} ${round(y + (otherY - y) * share)}`;
    };
    const before = points.at(index - 1) ?? [x, y];
    const after = points[(index + 1) % points.length] ?? [x, y];
    return `${towards(before)}Q${round(x)} ${round(y)} ${towards(after)}`;
  });
  return `M${corners.join('L')}z`;
};

/** A closed shape, whose corners may be rounded off. */
export const polygon = (points: string, radius = 0) => close(parsePoints(points), radius);

export const box = (x: number, y: number, width: number, height: number, radius = 0) => {
  const [right, bottom, r] = [x + width, y + height, radius];
  const arc = (toX: number, toY: number) => (r === 0 ? '' : `A${r} ${r} 0 0 1 ${round(toX)} ${round(toY)}`);
  return [
    `M${round(x + r)} ${round(y)}H${round(right - r)}${arc(right, y + r)}`,
    `V${round(bottom - r)}${arc(right - r, bottom)}`,
    `H${round(x + r)}${arc(x, bottom - r)}`,
    `V${round(y + r)}${arc(x + r, y)}z`,
  ].join('');
};

const onCircle = (x: number, y: number, radius: number, degrees: number): Point => [
  x + radius * Math.sin((degrees * Math.PI) / 180),
  y - radius * Math.cos((degrees * Math.PI) / 180),
];

/** A part of a circle, clockwise between two angles in degrees; 0 is up. */
export const arc = (x: number, y: number, radius: number, from: number, to: number) => {
  const ends = [from, to].map((degrees) => onCircle(x, y, radius, degrees).map(round).join(' '));
  return `M${ends.join(`A${radius} ${radius} 0 ${to - from > 180 ? 1 : 0} 1 `)}`;
};

/** Five points, one of them up. `radius` reaches to their tips. */
export const star = (x: number, y: number, radius: number, rounding = 0) =>
  close(
    Array.from({ length: 10 }, (_, index) => onCircle(x, y, index % 2 ? radius * 0.45 : radius, index * 36)),
    rounding,
  );

/** A diagonal cross in one outline. `reach` is the way from its middle to the tip of an arm, `width` an arm's. */
export const cross = (x: number, y: number, reach: number, width: number) => {
  const half = width / 2;
  const arm = (degrees: number) => {
    const side = (turn: -1 | 1, along: number) => {
      const away = Math.hypot(along, half);
      return onCircle(x, y, away, degrees + (turn * Math.atan2(half, along) * 180) / Math.PI).map(round);
    };
    const [innerX, innerY] = side(-1, half);
    const [fromX, fromY] = side(-1, reach - half);
    const [toX, toY] = side(1, reach - half);
    return `${innerX} ${innerY}L${fromX} ${fromY}A${half} ${half} 0 0 1 ${toX} ${toY}`;
  };
  return `M${[45, 135, 225, 315].map(arm).join('L')}z`;
};

/** A bent band of even width through three points: a check mark or a chevron. */
export const bend = (from: Point, corner: Point, to: Point, width: number) => {
  const half = width / 2;
  const shift = ([x, y]: Point, [otherX, otherY]: Point, side: -1 | 1): Point => {
    const length = Math.hypot(otherX - x, otherY - y);
    return [(-side * half * (otherY - y)) / length, (side * half * (otherX - x)) / length];
  };
  const at = ([x, y]: Point, [dx, dy]: Point): Point => [x + dx, y + dy];
  /** Where the sides of both arms meet. */
  const meet = (side: -1 | 1): Point => {
    const [ax, ay] = shift(from, corner, side);
    const [bx, by] = shift(corner, to, side);
    const stretch = (2 * half * half) / ((ax + bx) ** 2 + (ay + by) ** 2);
    return at(corner, [(ax + bx) * stretch, (ay + by) * stretch]);
  };
  return close([
    at(from, shift(from, corner, -1)),
    meet(-1),
    at(to, shift(corner, to, -1)),
    at(to, shift(corner, to, 1)),
    meet(1),
    at(from, shift(from, corner, 1)),
  ]);
};
