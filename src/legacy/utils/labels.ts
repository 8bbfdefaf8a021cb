/*
 * Chooses the text of a form element: a ready string wins, otherwise a key is translated with its
 * values. `getLabel` only renames its label properties and hands them on.
 */
import type { TextValue, useFormatMessage } from '../i18n/useFormatMessage';

type Values = Readonly<Record<string, TextValue>>;
type FormatMessage = ReturnType<typeof useFormatMessage>;

/**
 * An empty `string` counts as absent and falls through to `stringId`; without a key either, the
 * result is undefined.
 */
type Text = { formatMessage: FormatMessage; string?: string; stringId?: string; stringValues?: Values };

/** A ready text, or else the translation of a key. */
export const getFormStringTranslation = ({ formatMessage, string, stringId, stringValues = {} }: Text) =>
  string || (stringId ? formatMessage({ id: stringId, values: stringValues }) : undefined);

type Label = { formatMessage: FormatMessage; label?: string; labelId?: string; labelValues?: Values };

export const getLabel = ({ formatMessage, label, labelId, labelValues }: Label) =>
  getFormStringTranslation({ formatMessage, string: label, stringId: labelId, stringValues: labelValues });
