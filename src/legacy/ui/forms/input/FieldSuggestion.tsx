import type { ReactNode } from 'react';
import { Column } from '../../layout/boxes';
import { TranslationHoC } from '../../typography/TranslationHoC';
import { BodySmall } from '../../typography/texts';

/** A hint under a field. */
export const FieldSuggestion = TranslationHoC()(({ translation }: { translation: ReactNode }) => (
  <Column grow={0} shrink={0} style={{ paddingTop: 8 }}>
    <BodySmall secondary>{translation}</BodySmall>
  </Column>
));
