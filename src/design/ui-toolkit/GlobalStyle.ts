/** A phone has no style that applies to everything. */
export function GlobalStyle() {
  return null;
}
