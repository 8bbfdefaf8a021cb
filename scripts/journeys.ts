/*
 * Runs the journey tests in Node's test runner and hands on its exit code. The browser is looked
 * up before the build, so a machine without one fails early.
 */
import { spawnSync } from 'node:child_process';
import { globSync } from 'node:fs';
import { buildWeb } from './lib/buildWeb.ts';
import { fail } from './lib/fail.ts';
import { findChromium } from './lib/findChromium.ts';
import { root } from './lib/root.ts';

const chromium = findChromium();
buildWeb();

/**
 * Each argument is part of a path; a file runs when it contains at least one of them, and without
 * arguments all run.
 */
const wanted = process.argv.slice(2);
const files = globSync('journeys/**/*.test.ts', { cwd: root }).filter(
  (file) => wanted.length === 0 || wanted.some((word) => file.includes(word)),
);
if (files.length === 0) fail(`No journey is named like "${wanted.join(' ')}".`);

const { status } = spawnSync('node', ['--test', '--test-concurrency=4', '--test-timeout=120000', ...files], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, CHROMIUM: chromium },
});
process.exitCode = status ?? 1;
