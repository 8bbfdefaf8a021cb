/** A colour as "#rrggbb". */
export type Colour = `#${string}`;

/** An area of one colour. Both axes run from 0 to 100, whatever the picture's size. */
export type Shape = { colour: Colour; holds: (x: number, y: number) => boolean };

export const rectangle = (colour: Colour, left: number, top: number, width: number, height: number): Shape => ({
  colour,
  holds: (x, y) => x >= left && x < left + width && y >= top && y < top + height,
});

export const ellipse = (colour: Colour, centreX: number, centreY: number, radiusX: number, radiusY: number): Shape => ({
  colour,
  holds: (x, y) => ((x - centreX) / radiusX) ** 2 + ((y - centreY) / radiusY) ** 2 <= 1,
});

export const triangle = (colour: Colour, left: number, right: number, top: number, bottom: number): Shape => ({
  colour,
  holds: (x, y) => {
    const halfWidth = (((right - left) / 2) * (y - top)) / (bottom - top);
    return y >= top && y < bottom && Math.abs(x - (left + right) / 2) <= halfWidth;
  },
});

const channelsOf = (colour: Colour) => [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16));

/** Each pixel is the mean of this many points in both directions, so that edges are smooth. */
const samples = 2;

/** Paints the shapes over each other, the last on top. */
export function paint(width: number, height: number, background: Colour, shapes: readonly Shape[]): Uint8Array {
  const layers = shapes.map(({ colour, holds }) => ({ channels: channelsOf(colour), holds })).reverse();
  const ground = channelsOf(background);
  const sums = new Uint16Array(width * height * 3);
  for (let row = 0; row < height * samples; row += 1) {
    for (let column = 0; column < width * samples; column += 1) {
      const x = ((column + 0.5) / (width * samples)) * 100;
      const y = ((row + 0.5) / (height * samples)) * 100;
      const [red = 0, green = 0, blue = 0] = layers.find(({ holds }) => holds(x, y))?.channels ?? ground;
      const pixel = (Math.floor(row / samples) * width + Math.floor(column / samples)) * 3;
      sums[pixel] = (sums[pixel] ?? 0) + red;
      sums[pixel + 1] = (sums[pixel + 1] ?? 0) + green;
      sums[pixel + 2] = (sums[pixel + 2] ?? 0) + blue;
    }
  }
  return Uint8Array.from(sums, (sum) => sum / samples ** 2);
}
