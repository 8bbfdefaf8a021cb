import type { ComponentProps } from 'react';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { TranslatedLead } from '../typography/translatedTexts';

type Props = Pick<
  ComponentProps<typeof TranslatedLead>,
  'accent' | 'translation' | 'translationId' | 'translationValues'
>;

/** The one line in the middle of a screen's top bar. */
export const TopbarTitle = DisplayNameHoC('TopbarTitle')((props: Props) => (
  <TranslatedLead {...props} align="center" ellipsis />
));
