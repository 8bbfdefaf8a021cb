export const isString = (value: unknown): value is string => typeof value === 'string';

/** Strips the ends and leaves at most one blank line between paragraphs. What is not text counts as empty. */
export const trim = (value: unknown): string =>
  isString(value) ? value.replace(/\s+/g, (run) => (/\n[^\n]*\n/.test(run) ? '\n\n' : run)).trim() : '';

/** One line of text. */
export const nl2s = (text = ''): string => trim(text).replace(/\s+/g, ' ');

export const nl2br = (text = ''): string => text.replace(/\r\n|\n\r|\r|\n/g, '<br>');

export const getCommaSeparatedValues = (text: string): string[] => text.split(',').map(trim).filter(Boolean);

/** Joins what is there. */
export const merge = (items: Iterable<unknown>, separator = ' '): string => [...items].filter(Boolean).join(separator);

export const lower = (text = ''): string => text.toLowerCase();

/** A surname's initial. */
export const shorten = (text = ''): string => {
  const [initial] = text;
  return initial === undefined ? '' : `${initial}.`;
};

export const pad = (value: string | number = '', fill = '0'): string => {
  const text = String(value);
  return text.length === 1 ? `${fill}${text}` : text;
};

export const prefix = (first: string, second = '', separator = '-'): string => `${first}${separator}${second}`;

export const slugify = (text = ''): string => text.toLowerCase().replace(/[^a-z0-9_]+/g, '-');

/** Only A to Z start a word: an accented letter counts as a gap before the next one. */
export const acronym = (text = '', separator = ''): string =>
  text
    .split(/[^A-Za-z]/)
    .map((piece) => piece.charAt(0))
    .join(separator);

/** Makes a text match itself inside a search pattern. */
export const sanitize = (text = ''): string => text.replace(/[-\\^$*+?.()|[\]{}]/g, '\\$&');

/** Marks the term wherever a word begins with it. */
export const highlight = (text = '', term = ''): string =>
  term === '' ? text : text.replace(new RegExp(`\\b${sanitize(term)}`, 'gi'), '<strong>$&</strong>');

const cutWords = (text: string, maximum: number): string => {
  let length = 0;
  const words = text.split(/\s/).filter((word) => {
    length += word.length;
    return length <= maximum;
  });
  return words.join(' ');
};

/** The first `maximum` characters, or the whole words that fit into them when their blanks are not counted. */
export const truncate = (text = '', maximum = 0, byWords = false): string => {
  const trimmed = trim(text);
  if (maximum >= trimmed.length) {
    return trimmed;
  }
  const cut = byWords ? cutWords(trimmed, maximum) : trimmed.slice(0, maximum);
  return cut === '' ? '' : `${cut}...`;
};
