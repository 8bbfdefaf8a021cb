type Options = { prevent?: boolean; stop?: boolean };

/** The options are for browsers' own events; the phone variant, which is all there is, has none. */
export const handleEvent =
  <Event>(handler: (event: Event) => void, _options: Options = {}) =>
  (event: Event): void =>
    handler(event);
