import { type ColorName, colors } from '../ui/theme/colors';
import { DisplayNameHoC } from '../ui/typography/DisplayNameHoC';
import { IconHoC } from './IconHoC';
import { type Layer, Picture } from './Picture';

/** An outline that is filled, or layers in the colour that the icon is given. The view box is 24 wide and high. */
export type IconDrawing = string | { viewBox?: string; layers: (ink: string) => readonly Layer[] };

type Props<Fill = string> = { fill: Fill; size: number };

const draw = (drawing: IconDrawing, { fill, size }: Props) => {
  const { layers, viewBox = '0 0 24 24' } =
    typeof drawing === 'string'
      ? { layers: (ink: string) => [{ d: drawing, fill: ink, fillRule: 'evenodd' as const }] }
      : drawing;
  return <Picture height={size} layers={layers(fill)} viewBox={viewBox} width={size} />;
};

/** Makes an icon whose `fill` is the value of a colour. */
export const createIcon = (name: string, drawing: IconDrawing) =>
  IconHoC(DisplayNameHoC(name)((props: Props) => draw(drawing, props)));

/** Makes an icon whose `fill` is the name of a colour. */
export const createPaletteIcon = (name: string, drawing: IconDrawing) =>
  IconHoC(DisplayNameHoC(name)(({ fill, size }: Props<ColorName>) => draw(drawing, { fill: colors[fill], size })));
