/*
 * Turns a kind into a set of colour names for the shared button, which does the drawing and
 * handles its states. The caller's props are spread after the kind's colours, so a single colour
 * can be replaced without a new kind.
 */
import { BaseButton, type BaseButtonProps, type ButtonColors } from '../shared/BaseButton';
import { skin } from './skin';
import type { KelvoraColorName } from './tokens';

/**
 * Shared by the filled kinds. The others keep their background when disabled and just change the
 * text, or the text and border.
 */
const disabled = { disabledBackground: 'grey050', disabledTextColor: 'grey100' } as const;

/**
 * satisfies checks the colour names yet keeps the exact keys, from which ButtonKind is derived: a
 * new entry here is a new kind.
 */
const kinds = {
  primary: {
    background: 'primaryBlue300',
    hoverBackground: 'primaryBlue600',
    loadingBackground: 'primaryBlue600',
    textColor: 'white900',
    ...disabled,
  },
  secondary: {
    background: 'primaryBlue050',
    hoverBackground: 'primaryBlue100',
    loadingBackground: 'primaryBlue100',
    textColor: 'primaryBlue300',
    ...disabled,
  },
  tertiary: {
    background: 'white900',
    borderColor: 'grey050',
    hoverBorderColor: 'grey100',
    loadingBorderColor: 'grey100',
    disabledBorderColor: 'grey050',
    textColor: 'primaryBlue300',
    disabledTextColor: 'grey100',
  },
  destructive: {
    background: 'dangerRed600',
    hoverBackground: 'dangerRed900',
    loadingBackground: 'dangerRed900',
    textColor: 'white900',
    ...disabled,
  },
  'minimal-neutral': {
    hoverBackground: 'primaryBlue050',
    textColor: 'primaryBlue300',
    disabledTextColor: 'grey100',
  },
  'minimal-destructive': { textColor: 'dangerRed600', disabledTextColor: 'grey100' },
} as const satisfies Readonly<Record<string, ButtonColors<KelvoraColorName>>>;

export type ButtonKind = keyof typeof kinds;

export type ButtonProps = BaseButtonProps<KelvoraColorName> & { kind: ButtonKind };

export function Button({ kind, ...props }: ButtonProps) {
  return <BaseButton skin={skin} {...kinds[kind]} {...props} />;
}
