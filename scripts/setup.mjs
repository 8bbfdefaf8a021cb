// Installs what the project needs. Runs on whatever Node the machine has, so it is plain JavaScript without imports
// from the project; every later script runs on the Node that this one installs.
import { spawnSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

const packagesIn = (lockFile) => Object.entries(JSON.parse(readFileSync(root + lockFile, 'utf8')).packages);

/** npm notes there what it has installed, by this script or by hand. Optional packages are for other machines, too. */
function isInstalled() {
  try {
    const installed = new Map(packagesIn('node_modules/.package-lock.json'));
    return packagesIn('package-lock.json').every(
      ([path, { optional, version }]) => path === '' || optional || installed.get(path)?.version === version,
    );
  } catch {
    return false;
  }
}

if (!isInstalled()) {
  console.log('Installing packages (once; takes about a minute) …');
  // Without these npm is silent for more than a minute before it says that there is no network.
  const patience = ['--fetch-retry-factor=3', '--fetch-retry-mintimeout=1000'];
  const { status, stderr, error } = spawnSync(
    'npm',
    ['ci', '--no-audit', '--no-fund', '--loglevel=error', ...patience],
    {
      cwd: root,
      encoding: 'utf8',
      stdio: ['ignore', 'inherit', 'pipe'],
    },
  );
  if (status !== 0) {
    const output = `${stderr ?? ''}${error ?? ''}`;
    if (/ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ECONNRESET|EHOSTUNREACH|ENETUNREACH|ETIMEDOUT/.test(output)) {
      console.error(
        "Packages can't be installed: the npm registry is out of reach. Check the network or `npm config get registry`, then run this again.",
      );
    } else {
      console.error(output);
      console.error("Packages can't be installed: see above what npm says, then run this again.");
    }
    process.exit(1);
  }
}

// Most of a type check goes into comparing the methods of typed maps with each other. What Immutable 5.2 inherits to them
// is compared for nothing: their own methods say all. Without this the check finds the same, in twice the time.
const types = `${root}node_modules/immutable/dist/immutable.d.ts`;
const declarations = readFileSync(types, 'utf8');
const lighter = declarations.replace('extends Map<keyof R, R[keyof R]> {', 'extends Map<any, any> {');
if (lighter !== declarations) writeFileSync(types, lighter);
