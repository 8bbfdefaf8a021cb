/*
 * Runs the `.node-test.ts` files of the sandbox and the scripts in Node's test runner and takes
 * over its exit code.
 */
import { spawnSync } from 'node:child_process';
import { globSync } from 'node:fs';
import { root } from './lib/root.ts';

const files = globSync('{sandbox,scripts}/**/*.node-test.ts', { cwd: root });
process.exitCode = spawnSync('node', ['--test', ...files], { cwd: root, stdio: 'inherit' }).status ?? 1;
