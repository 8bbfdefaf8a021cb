import { colors } from '../theme/colors';

/** The colours of a button, as values of the palette. */
export type ButtonFlavour = {
  backgroundColor?: string;
  /** While the button is disabled or loading; so is the border's. */
  backgroundColorDisabled?: string;
  borderColor?: string;
  borderColorDisabled?: string;
  loaderColor?: string;
};

/** What isn't given can't be seen. */
export const baseFlavour: ButtonFlavour = {
  backgroundColor: colors.transparent,
  backgroundColorDisabled: colors.transparent,
  borderColor: colors.transparent,
  borderColorDisabled: colors.transparent,
  loaderColor: colors.transparent,
};

const filled = (backgroundColor: string, backgroundColorDisabled: string, loaderColor: string = colors.white) => ({
  backgroundColor,
  backgroundColorDisabled,
  borderColor: backgroundColor,
  borderColorDisabled: backgroundColorDisabled,
  label: { bold: true, color: colors.white },
  loaderColor,
});

const outlined = (borderColor: string, borderColorDisabled: string, color: string, bold = true) => ({
  backgroundColor: colors.transparent,
  backgroundColorDisabled: colors.transparent,
  borderColor,
  borderColorDisabled,
  label: { bold, color },
  loaderColor: borderColorDisabled,
});

/** The kinds of button. `label` is how their text is drawn, as far as the text doesn't say otherwise. */
export const flavours = {
  Alert: filled(colors.red900, colors.red300),
  Default: outlined(colors.blue100, colors.blue100, colors.blue600, false),
  Optional: filled(colors.green900, colors.green300),
  Primary: filled(colors.lightBlue900, colors.lightBlue300, colors.lightBlue900),
  PrimaryAlt: filled(colors.blue900, colors.blue300),
  Secondary: outlined(colors.lightBlue900, colors.lightBlue600, colors.lightBlue900),
  SecondaryAlt: outlined(colors.white, colors.white, colors.white),
} as const satisfies Record<string, ButtonFlavour & { label: object }>;

export type FlavourName = keyof typeof flavours;
