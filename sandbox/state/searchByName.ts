const plain = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('’', "'").trim().toLowerCase();

/** What holds every word of the text: the very same name first, then those that begin with it. */
export function searchByName<Named extends { name: string }>(items: readonly Named[], text: string): Named[] {
  const wanted = plain(text);
  const words = wanted.split(/\s+/);
  const rank = ({ name }: Named) => (plain(name) === wanted ? 0 : plain(name).startsWith(wanted) ? 1 : 2);
  return items
    .filter(({ name }) => words.every((word) => plain(name).includes(word)))
    .sort((one, other) => rank(one) - rank(other));
}
