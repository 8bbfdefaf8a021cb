/**
 * The older theme's palette. `blue900` is for texts, `blue600` for secondary ones, `blue050` the background, `blue100`
 * for dividers, `lightBlue900` the accent; red alerts, green tells of success and yellow warns.
 */
export const colors = {
  blue050: 'rgb(247, 248, 249)',
  blue100: 'rgb(233, 236, 239)',
  blue300: 'rgb(190, 200, 208)',
  blue600: 'rgb(125, 146, 162)',
  blue900: 'rgb(39, 73, 100)',
  green050: 'rgb(242, 253, 247)',
  green100: 'rgb(229, 250, 239)',
  green300: 'rgb(178, 242, 208)',
  green600: 'rgb(102, 230, 162)',
  green900: 'rgb(0, 214, 100)',
  lightBlue050: 'rgb(246, 252, 252)',
  lightBlue100: 'rgb(236, 248, 249)',
  lightBlue300: 'rgb(200, 235, 239)',
  lightBlue600: 'rgb(145, 217, 224)',
  lightBlue900: 'rgb(72, 191, 204)',
  orange050: 'rgb(254, 247, 244)',
  orange100: 'rgb(254, 238, 233)',
  orange300: 'rgb(253, 206, 190)',
  orange600: 'rgb(252, 157, 126)',
  orange900: 'rgb(249, 92, 40)',
  red050: 'rgb(253, 245, 242)',
  red100: 'rgb(252, 235, 230)',
  red300: 'rgb(246, 196, 180)',
  red600: 'rgb(237, 139, 106)',
  red900: 'rgb(225, 61, 6)',
  yellow050: 'rgb(254, 252, 244)',
  yellow100: 'rgb(254, 248, 233)',
  yellow300: 'rgb(252, 235, 191)',
  yellow600: 'rgb(250, 216, 128)',
  yellow900: 'rgb(247, 190, 44)',
  overlay: 'rgba(39, 73, 100, 0.6)',
  transparent: 'rgba(255, 255, 255, 0)',
  white: 'rgb(255, 255, 255)',
} as const;

export type ColorName = keyof typeof colors;

/** Names of the later screens. They are accepted wherever a text takes the name of a colour. */
export const newColors = {
  black: 'rgb(0, 0, 0)',
  darkGreen100: 'rgb(33,114,118)',
  gray1: 'rgba(64, 64, 64, 0.05)',
  gray2: 'rgba(64, 64, 64, 0.65)',
  gray3: 'rgb(64, 64, 64)',
  gray75: 'rgb(230, 230, 230)',
  primary1: 'rgb(0, 209, 206)',
  primary2: 'rgb(255, 82, 8)',
  secondary11: 'rgb(189, 228, 236)',
  secondary12: 'rgb(0, 61, 64)',
  secondary21: 'rgb(255, 197, 183)',
  secondary22: 'rgb(112, 18, 18)',
  white: 'rgb(255, 255, 255)',
} as const;

export type NewColorName = keyof typeof newColors;
export type TextColorName = ColorName | NewColorName;

export const isNewColor = (name: string): name is NewColorName => Object.hasOwn(newColors, name);

export const socialColors = {
  facebookBlue600: 'rgb(107, 130, 177)',
  facebookBlue900: 'rgb(67, 90, 145)',
  googleBlack600: 'rgb(75, 75, 75)',
  googleBlack900: 'rgb(0, 0, 0)',
} as const;

const lighterSteps: Readonly<Record<string, string>> = { 100: '050', 300: '100', 600: '300', 900: '600' };

const isColorName = (name: string): name is ColorName => Object.hasOwn(colors, name);

/** The next lighter step of a colour's hue; the lightest, and colours without steps, stay. */
const lighten = (name: string): string => {
  const lighter = name.replace(/\d+$/, (step) => lighterSteps[step] ?? step);
  return isColorName(lighter) ? colors[lighter] : colors.white;
};

/** What each colour turns into under a pointer. */
export const colorsHover = Object.fromEntries(Object.keys(colors).map((name) => [name, lighten(name)])) as Readonly<
  Record<ColorName, string>
>;
