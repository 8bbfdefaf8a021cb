/*
 * Compares the text tables of each folder named "texts" across locales. The first table found
 * serves as the measure for the others, so a difference is reported against that one.
 */
import { globSync, readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';

const root = join(__dirname, '..');

const tablesOf = (folder: string) =>
  globSync(`${folder}/*.json`, { cwd: root }).map((file) => {
    const texts: Record<string, string> = JSON.parse(readFileSync(join(root, file), 'utf8'));
    return { locale: basename(file, '.json'), texts };
  });

/**
 * Order and repetition do not count: "{b} {a} {b}" gives "{a} {b}", and a text without
 * placeholders gives an empty string.
 */
const placeholdersOf = (text: string) => [...new Set(text.match(/\{\w+\}/g))].sort().join(' ');

const folders = [...new Set(globSync('**/texts/*.json', { cwd: root }).map(dirname))];

test.each(folders)('%s has the same keys and placeholders in every locale', (folder) => {
  const [first, ...others] = tablesOf(folder);
  if (!first) throw new Error(`${folder} is empty.`);
  for (const { locale, texts } of others) {
    expect({ locale, keys: Object.keys(texts).sort() }).toEqual({ locale, keys: Object.keys(first.texts).sort() });
    const differing = Object.keys(texts).filter(
      (key) => placeholdersOf(texts[key] ?? '') !== placeholdersOf(first.texts[key] ?? ''),
    );
    // Comparing the list of keys, with the locale beside it, makes a failure name the texts that
    // differ.
    expect({ locale, differing }).toEqual({ locale, differing: [] });
  }
});
