import type { ReactNode } from 'react';
import { TranslationHoC } from './TranslationHoC';
import type { TypographyProps } from './TypographyBase';

type Props = Omit<TypographyProps, 'children'>;

/** Makes the twin of a text style that takes the id of a text: `translated(Body)`. */
export const translated = (text: (props: TypographyProps) => ReactNode) =>
  TranslationHoC()(({ translation, ...props }: Props & { translation: ReactNode }) =>
    text({ ...props, children: translation }),
  );
