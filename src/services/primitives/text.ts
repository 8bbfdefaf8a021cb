import { fromBase64, toBase64 } from './bytes';
import { letterReplacements } from './letterReplacements';

/** Reads base64 as well as its variant for URLs, with or without the closing "=". */
export const atob = (text: string): string => {
  const base64 = text.replace(/[- ]/g, '+').replaceAll('_', '/');
  if (base64.length % 4 === 1) {
    throw new Error(`No printable character found for base64 text \`${text.slice(-1)}\``);
  }
  return new TextDecoder().decode(fromBase64(base64.padEnd(Math.ceil(base64.length / 4) * 4, '=')));
};

/** Standard base64 of the text's UTF-8 bytes. */
export const btoa = (text: string): string => toBase64(new TextEncoder().encode(text));

/** The first letters of a text's words. */
export const acronym =
  (separator = '') =>
  (text: string): string =>
    text
      .replace(/[^a-z]/gi, ' ')
      .split(' ')
      .map((word) => word.charAt(0))
      .join(separator);

export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const nl2br = (text: string): string => text.replace(/\r\n|\n\r|\r|\n/g, '<br>');

/** The text as one line. */
export const nl2s = (text: string): string => text.trim().replace(/\s+/g, ' ');

/** Leaves at most one empty line between paragraphs. */
export const normalizeWhitespaces = (text: string): string =>
  text.replace(/\s+/g, (run) => (run.split('\n').length > 2 ? '\n\n' : run));

export const padLeft =
  ({ length, value = ' ' }: { length: number; value?: string }) =>
  (text: string): string =>
    text.padStart(length, value);

/** A surname's first letter, for example; an absent or empty text stays as it is. */
export const shorten = <Text extends string | null | undefined>(text: Text): Text | string =>
  text ? `${text.charAt(0)}.` : text;

export const slugify = (text: string): string =>
  text
    .toLowerCase()
    .replace(/\s+/g, '-')
    .replace(/[^a-z\d-]/g, (character) => letterReplacements.get(character) ?? character)
    .replaceAll('&', '-and-')
    .replace(/[^a-z\d_-]+/g, '-')
    .replace(/-+/g, '-')
    .replace(/^-|-$/g, '');

export const split =
  (separator: string) =>
  (text: string): string[] =>
    text.split(separator);

export const toFloat =
  <Fallback>(fallback: Fallback) =>
  (text: string): number | Fallback => {
    const value = Number.parseFloat(text);
    return Number.isNaN(value) ? fallback : value;
  };

export const toInt =
  (radix: number) =>
  <Fallback>(fallback: Fallback) =>
  (text: string): number | Fallback => {
    const value = Number.parseInt(text, radix);
    return Number.isNaN(value) ? fallback : value;
  };

export const toLowerCase = (text: string): string => text.toLowerCase();
export const toUpperCase = (text: string): string => text.toUpperCase();
export const trim = (text: string): string => text.trim();

export const truncate =
  (length: number) =>
  (text: string): string =>
    text.slice(0, length);

export const truncatePreservingWholeWords =
  (length: number) =>
  (text: string): string =>
    text.length <= length ? text : text.slice(0, Math.max(text.lastIndexOf(' ', length), 0));

/** A random text, good enough to tell things apart but not for secrets. */
export const unique = (): string => Math.random().toString(36).slice(2);
