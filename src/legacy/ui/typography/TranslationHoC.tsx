/*
 * Resolves a text id and its values into a string, sets its case and hands it to a wrapped
 * component as `translation`. The props that describe the text stop at the wrapper, and the others
 * go through to the component.
 */
import type { ComponentType, ReactNode } from 'react';
import { type TextValue, useFormatMessage } from '../../i18n/useFormatMessage';
import type { Without } from '../Without';

export type TextValues = Readonly<Record<string, TextValue>>;

export type TranslationProps = {
  translationId?: string;
  translationValues?: TextValues;
  /** A ready text, which wins over the id. */
  translation?: ReactNode;
  lowercase?: boolean;
  uppercase?: boolean;
};

const useTranslation = ({
  lowercase,
  translation,
  translationId,
  translationValues,
  uppercase,
}: TranslationProps): ReactNode => {
  // Has to come before the early return, because React needs the same hooks in the same order on
  // each render.
  const formatMessage = useFormatMessage();
  if (translation) return translation;
  const text = translationId ? formatMessage({ id: translationId, values: translationValues }) : '';
  // A ready `translation` has already been returned with its case untouched. If both flags are
  // set, lowercase wins.
  if (lowercase) return text.toLowerCase();
  return uppercase ? text.toUpperCase() : text;
};

/** Gives a component a translated text as `translation`. Without a text nothing is drawn, unless `alwaysRender` is set. */
export const TranslationHoC =
  ({ alwaysRender = false } = {}) =>
  <Props extends object>(Component: ComponentType<Props & { translation: ReactNode }>) => {
    const Translated = ({
      lowercase,
      translation,
      translationId,
      translationValues,
      uppercase,
      ...props
    }: Without<Props, keyof TranslationProps> & TranslationProps) => {
      const text = useTranslation({ lowercase, translation, translationId, translationValues, uppercase });
      return text || alwaysRender ? <Component {...(props as unknown as Props)} translation={text} /> : null;
    };
    return Translated;
  };
