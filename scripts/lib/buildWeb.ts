/*
 * Exports the browser version with Expo, or keeps the existing one when nothing that goes into it
 * has changed. A hash over the source files and the public settings is compared with the one in
 * the stamp file beside the output. The caller learns from `isNew` which of the two happened, and
 * a failed export ends the whole process.
 */
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { fail } from './fail.ts';
import { root } from './root.ts';

const outputDir = `${root}/dist/web`;
const stamp = `${root}/dist/web.stamp`;
const sources = [
  '.env*',
  'app.config.ts',
  'assets/**',
  'babel.config.js',
  'index.ts',
  'metro.config.js',
  'package-lock.json',
  'package.json',
  'src/**',
  'tsconfig.json',
];

const isBundled = (file: string) => !/\.test\.tsx?$/.test(file) && statSync(`${root}/${file}`).isFile();

/** Names the state of everything that goes into the build. */
function hashSources(): string {
  const hash = createHash('sha256');
  // Sorted, so the hash doesn't depend on the order in which the files are found.
  for (const file of globSync(sources, { cwd: root }).filter(isBundled).sort()) {
    hash.update(file).update(readFileSync(`${root}/${file}`));
  }
  for (const [name, value] of Object.entries(process.env).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}`);
  }
  return hash.digest('hex');
}

type Build = { outputDir: string; isNew: boolean };

/** Builds the browser version into `dist/web`, unless the one there is of the same sources. */
export function buildWeb({ onStart }: { onStart?: () => void } = {}): Build {
  const hash = hashSources();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) return { outputDir, isNew: false };
  onStart?.();
  // The stamp goes first and is written again only after a successful export, so an interrupted
  // build can't pass for a finished one.
  rmSync(stamp, { force: true });
  rmSync(outputDir, { recursive: true, force: true });
  const { status, stdout, stderr, error } = spawnSync('expo', ['export', '-p', 'web', '--output-dir', 'dist/web'], {
    cwd: root,
    encoding: 'utf8',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (status !== 0) fail(`${stdout}${stderr}${error ?? ''}\nThe browser version can't be built: see above.`);
  writeFileSync(stamp, hash);
  return { outputDir, isNew: true };
}
