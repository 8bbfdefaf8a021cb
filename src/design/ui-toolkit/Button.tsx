/*
 * Draws a button whose `kind` picks a set of colour names from a table, which the shared base
 * button gets along with this kit's skin.
 */
import { BaseButton, type BaseButtonProps, type ButtonColors } from '../shared/BaseButton';
import { skin } from './skin';
import type { UiToolkitColorName } from './tokens';

const disabled = { disabledBackground: 'gray050', disabledTextColor: 'gray100' } as const;

/**
 * `satisfies` checks each colour name but keeps the keys as they are, so that `ButtonKind` can be
 * derived from them.
 */
const kinds = {
  primary: {
    background: 'darkGreen300',
    hoverBackground: 'darkGreen100',
    loadingBackground: 'darkGreen100',
    textColor: 'white',
    ...disabled,
  },
  tertiary: {
    background: 'white',
    borderColor: 'gray050',
    hoverBorderColor: 'gray100',
    loadingBorderColor: 'gray100',
    textColor: 'darkGreen300',
    ...disabled,
  },
  destructive: {
    background: 'red600',
    hoverBackground: 'red900',
    loadingBackground: 'red900',
    textColor: 'white',
    ...disabled,
  },
  minimal: { hoverBackground: 'green050', textColor: 'gray300', ...disabled },
} as const satisfies Readonly<Record<string, ButtonColors<UiToolkitColorName>>>;

export type ButtonKind = keyof typeof kinds;

export type ButtonProps = BaseButtonProps<UiToolkitColorName> & { kind: ButtonKind };

export function Button({ kind, ...props }: ButtonProps) {
  // What the caller passes comes last, so it wins over a value of the same name from the kind.
  return <BaseButton skin={skin} {...kinds[kind]} {...props} />;
}
