/** Tests a whole text as a web link: "tarvelino.it" passes, a port or another scheme doesn't. */
export const urlPattern = /^(?:https?:\/\/|www)?[^\s,;:]+[./][^\s,;:]+$/i;

/** Finds the links in a text. The dot that ends a sentence belongs to no link. */
export const urlPatternStrict = /(?:https?:\/\/|www)(?:[^\s.,;:]|\.(?!\s|$))+/gi;

/** Takes a pattern with the flag "g". */
export const matchAll =
  (pattern: RegExp) =>
  (text: string): RegExpExecArray[] => [...text.matchAll(pattern)];
