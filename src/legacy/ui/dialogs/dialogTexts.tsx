/*
 * Draws a dialog's centred title and subtitle from translations, in padding that changes on medium
 * windows. Callers can pass only the translation properties, so the alignment stays fixed.
 */
import { Padding } from '../layout/Padding';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import type { TranslationProps } from '../typography/TranslationHoC';
import { TranslatedBody, TranslatedHeading } from '../typography/translatedTexts';

type Props = Pick<TranslationProps, 'translation' | 'translationId' | 'translationValues'>;

export const DialogTitle = (props: Props) => (
  <Padding
    grow={0}
    mediumPaddingBottom={16}
    mediumPaddingLeft={8}
    mediumPaddingRight={8}
    mediumPaddingTop={0}
    paddingBottom={8}
    paddingLeft={16}
    paddingRight={16}
    paddingTop={8}
  >
    <TranslatedHeading align="center" {...props} />
  </Padding>
);

/**
 * Sets no top padding: below a title, the title's own 8, or 16 on medium windows, already parts
 * the two.
 */
export const DialogSubtitle = DisplayNameHoC('DialogSubtitle')((props: Props) => (
  <Padding
    grow={0}
    mediumPaddingBottom={16}
    mediumPaddingLeft={8}
    mediumPaddingRight={8}
    paddingBottom={8}
    paddingLeft={16}
    paddingRight={16}
  >
    <TranslatedBody align="center" secondary {...props} />
  </Padding>
));
