// Installs what the project needs. Runs on whatever Node the machine has, so it is plain JavaScript without imports
// from the project; every later script runs on the Node that this one installs.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const stamp = `${root}node_modules/.installed`;
const wanted = createHash('sha256')
  .update(readFileSync(`${root}package-lock.json`))
  .digest('hex');

const isInstalled = existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted;

if (!isInstalled) {
  console.log('Installing packages (once; takes about a minute) …');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  const { status, stderr, error } = spawnSync(npm, ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    encoding: 'utf8',
    stdio: ['ignore', 'inherit', 'pipe'],
  });
  if (status !== 0) {
    const output = `${stderr ?? ''}${error ?? ''}`;
    const isOffline = /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ETIMEDOUT|ENETUNREACH|network/i.test(output);
    console.error(output.split('\n').slice(0, 15).join('\n'));
    console.error(
      isOffline
        ? "Packages can't be installed: the npm registry is out of reach. Check the network or `npm config get registry`, then run this again."
        : "Packages can't be installed: see above what npm says, then run this again.",
    );
    process.exit(1);
  }
  writeFileSync(stamp, wanted);
}
