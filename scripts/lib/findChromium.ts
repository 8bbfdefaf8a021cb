import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fail } from './fail.ts';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser for the journeys: the setting `CHROMIUM`, else the first one on the path. */
export function findChromium(): string {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const paths = process.env.CHROMIUM
    ? [process.env.CHROMIUM]
    : names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return (
    paths.find((path) => existsSync(path)) ??
    fail('There is no Chromium: install it (Debian: apt-get install chromium) or say where it is: CHROMIUM=/path')
  );
}
