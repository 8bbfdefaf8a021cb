import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { root } from './root.ts';

const outputDir = `${root}/dist/web`;
const stamp = `${root}/dist/web.stamp`;
const sources = [
  'src',
  'assets',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

/** Names the state of everything that goes into the build, uncommitted changes included. */
function sourcesHash(): string {
  const git = (...args: string[]) => spawnSync('git', args, { cwd: root, encoding: 'utf8', maxBuffer: 2 ** 28 }).stdout;
  const files = git('ls-files', '--cached', '--others', '--exclude-standard', '--', ...sources).split('\n');
  const hash = createHash('sha256');
  for (const file of new Set(files)) {
    const path = `${root}/${file}`;
    if (file !== '' && existsSync(path)) hash.update(file).update(readFileSync(path));
  }
  for (const [name, value] of Object.entries(process.env).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}`);
  }
  return hash.digest('hex');
}

/** Builds the browser version into `dist/web`, unless the one there is of the same sources. */
export function buildWeb(): { outputDir: string; output: string; built: boolean } | { error: string } {
  const hash = sourcesHash();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) return { outputDir, output: '', built: false };
  rmSync(stamp, { force: true });
  rmSync(outputDir, { recursive: true, force: true });
  const { status, stdout, stderr } = spawnSync('expo', ['export', '-p', 'web', '--output-dir', 'dist/web'], {
    cwd: root,
    encoding: 'utf8',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (status !== 0) return { error: `${stdout}${stderr}` };
  writeFileSync(stamp, hash);
  return { outputDir, output: stdout, built: true };
}
