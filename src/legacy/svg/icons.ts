/*
 * Turns the drawings into the icon components that the rest of the program imports. All are made
 * once, when the module loads, from the entry that carries their name.
 */
import { createIcon, createPaletteIcon } from './createIcon';
import { iconDrawings } from './iconDrawings';

/**
 * The name both finds the drawing and goes along to `createIcon`, so the two can't disagree, and a
 * name without a drawing doesn't compile.
 */
const icon = (name: keyof typeof iconDrawings) => createIcon(name, iconDrawings[name]);

/** Points down, and with `rotate` 90 to the left. Its `fill` is the name of a colour, that of all others a colour's value. */
export const AngleIcon = createPaletteIcon('AngleIcon', iconDrawings.AngleIcon);
/**
 * Nothing ties a constant to the string beside it: two swapped names would still compile, so keep
 * both alike.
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
