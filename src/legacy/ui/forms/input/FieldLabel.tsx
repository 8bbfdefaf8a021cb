import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { platform } from '@/device/platform';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import { TranslationHoC } from '../../typography/TranslationHoC';
import { Lead } from '../../typography/texts';
import { TranslatedBodySmall } from '../../typography/translatedTexts';
import { Space } from '../Space';

const labelIdOf = (field: string): string => `label-${field}`;

/** Names a field to screen readers by its label. iPhones can't look that up, so there the placeholder has to do. */
export const namedByLabel = (field: string, placeholder?: string) => ({
  'aria-labelledby': labelIdOf(field),
  ...(platform.os === 'ios' && { 'aria-label': placeholder }),
});

type LabelProps = { children: ReactNode; htmlFor: string };

/** One line of text, which names the field `htmlFor`. */
export const Label = DisplayNameHoC('Atoms.Label')(({ children, htmlFor }: LabelProps) => (
  <Text nativeID={labelIdOf(htmlFor)} numberOfLines={1} style={{ paddingBottom: 8 }}>
    {children}
  </Text>
));

type Props = { htmlFor: string; required?: boolean; translation: ReactNode };

/** Stands above a field and says so if the field may stay empty. */
export const FieldLabel = TranslationHoC()(({ htmlFor, required = true, translation }: Props) => (
  <Label htmlFor={htmlFor}>
    <Lead>{translation}</Lead>
    {!required && (
      <>
        <Space />
        <TranslatedBodySmall secondary translationId="global.forms.optional" />
      </>
    )}
  </Label>
));
