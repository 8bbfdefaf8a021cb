/*
 * Builds the icon components from the drawings. `draw` brings a drawing into one form and hands
 * its coloured layers to `Picture`; around that, `DisplayNameHoC` receives the icon's name and
 * `IconHoC` is the outermost wrapper.
 */
import { type ColorName, colors } from '../ui/theme/colors';
import { DisplayNameHoC } from '../ui/typography/DisplayNameHoC';
import { IconHoC } from './IconHoC';
import { type IconDrawing, iconDrawings } from './iconDrawings';
import { Picture } from './Picture';

/**
 * `Fill` is a colour's value by default; `AngleIcon` narrows it to the names in the palette and
 * looks the value up before drawing.
 */
type Props<Fill = string> = { fill: Fill; size: number };

const draw = (drawing: IconDrawing, { fill, size }: Props) => {
  // A bare string is wrapped as one even-odd layer. It brings no `viewBox`, so it takes the
  // default of 24 by 24.
  const { layers, viewBox = '0 0 24 24' } =
    typeof drawing === 'string'
      ? { layers: (ink: string) => [{ d: drawing, fill: ink, fillRule: 'evenodd' as const }] }
      : drawing;
  // `size` is both height and width, so a drawing of 34 by 32 units gets a square too.
  return <Picture height={size} layers={layers(fill)} viewBox={viewBox} width={size} />;
};

const icon = (name: keyof typeof iconDrawings) =>
  IconHoC(DisplayNameHoC(name)((props: Props) => draw(iconDrawings[name], props)));

/** Points down, and with `rotate` 90 to the left. Its `fill` is the name of a colour, that of all others a colour's value. */
export const AngleIcon = IconHoC(
  DisplayNameHoC('AngleIcon')(({ fill, size }: Props<ColorName>) =>
    draw(iconDrawings.AngleIcon, { fill: colors[fill], size }),
  ),
);

/**
 * The string picks the drawing, not the constant's name, so the two have to match.
 */
export const AttachmentIcon = icon('AttachmentIcon');
export const CheckboxIcon = icon('CheckboxIcon');
export const CheckCircleFilledNotSpacedIcon = icon('CheckCircleFilledNotSpacedIcon');
export const CheckIcon = icon('CheckIcon');
export const ClockIcon = icon('ClockIcon');
export const CloseCircleFilledIcon = icon('CloseCircleFilledIcon');
export const CloseIcon = icon('CloseIcon');
export const ExclamationMarkIcon = icon('ExclamationMarkIcon');
export const ExclamationMarkTriangleFilledIcon = icon('ExclamationMarkTriangleFilledIcon');
export const FacebookFilledIcon = icon('FacebookFilledIcon');
export const InfoIcon = icon('InfoIcon');
export const LinkedinFilledIcon = icon('LinkedinFilledIcon');
export const LockFilledIcon = icon('LockFilledIcon');
export const RefundIcon = icon('RefundIcon');
export const SpinnerIcon = icon('SpinnerIcon');
export const StarEmptyIcon = icon('StarEmptyIcon');
export const StarFullIcon = icon('StarFullIcon');
export const StarHalfIcon = icon('StarHalfIcon');
export const SuggestionIcon = icon('SuggestionIcon');
export const WhatsappFilledIcon = icon('WhatsappFilledIcon');
export const XCircleFilledIcon = icon('XCircleFilledIcon');
