import type { PropsWithChildren } from 'react';
import { Column } from '../layout/boxes';
import { TranslatedBody } from '../typography/translatedTexts';

/** A picture above a text, for slides. */
export const IllustratedMessageLayout = ({ children, translationId }: PropsWithChildren<{ translationId: string }>) => (
  <Column justify="space-between">
    <Column align="center" justify="center" style={{ paddingHorizontal: 32 }}>
      {children}
    </Column>
    <Column grow={0} shrink={0} style={{ paddingBottom: 32, paddingHorizontal: 32 }}>
      <TranslatedBody align="center" translationId={translationId} />
    </Column>
  </Column>
);
