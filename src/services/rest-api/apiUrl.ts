type Segment = string | number;

type Placeholders<Path extends string> = string extends Path
  ? string
  : Path extends `${string}:${infer Rest}`
    ? Rest extends `${infer Name}/${infer Tail}`
      ? Name | Placeholders<`/${Tail}`>
      : Rest
    : never;

/** A value as one segment of an API path, whatever it holds: it may come from a link. */
export const encodeSegment = (value: Segment): string => encodeURIComponent(value);

/** Fills the placeholders of an API path: `apiPath('/api/v1/tags/:id', { id })`. */
export const apiPath = <const Path extends string>(
  path: Path,
  values: Readonly<Record<Placeholders<Path>, Segment>>,
): string => {
  const segments = new Map<string, Segment>(Object.entries(values));
  return path.replace(/:(\w+)/g, (placeholder, name) => {
    const value = segments.get(name);
    return value === undefined ? placeholder : encodeSegment(value);
  });
};

/**
 * Whether the path holds "." or "..". No encoding hides them from an HTTP client, which drops them and so calls another
 * endpoint: whoever sends a request refuses such an address.
 */
export const hasDotSegments = (url: string): boolean =>
  (url.split(/[?#]/, 1)[0] ?? '').split(/[/\\]/).some((segment) => /^(\.|%2e){1,2}$/i.test(segment));
