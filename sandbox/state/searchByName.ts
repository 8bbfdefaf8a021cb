const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);

/** What has a word for each beginning of one in the text: the very same name first, then those that begin like it. */
export function searchByName<Named extends { name: string }>(items: readonly Named[], text: string): Named[] {
  const wanted = wordsOf(text);
  const rank = ({ name }: Named) => {
    const [whole, start] = [wordsOf(name).join(' '), wanted.join(' ')];
    return whole === start ? 0 : whole.startsWith(start) ? 1 : 2;
  };
  return items
    .filter(({ name }) => wanted.every((start) => wordsOf(name).some((word) => word.startsWith(start))))
    .sort((one, other) => rank(one) - rank(other));
}
