type Values = Readonly<Record<string, unknown>>;
type FormatMessage = (id: string, values: Values) => string;

type Text = { formatMessage: FormatMessage; string?: string; stringId?: string; stringValues?: Values };

/** A ready text, or else the translation of a key. */
export const getFormStringTranslation = ({ formatMessage, string, stringId, stringValues = {} }: Text) =>
  string || (stringId ? formatMessage(stringId, stringValues) : undefined);

type Label = { formatMessage: FormatMessage; label?: string; labelId?: string; labelValues?: Values };

export const getLabel = ({ formatMessage, label, labelId, labelValues }: Label) =>
  getFormStringTranslation({ formatMessage, string: label, stringId: labelId, stringValues: labelValues });
