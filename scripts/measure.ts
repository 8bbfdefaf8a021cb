// Prints how heavy and how fast the app is beside a bare page built the same way. Ratios travel; seconds don't.
import { spawnSync } from 'node:child_process';
import { globSync, statSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { buildWeb } from './lib/buildWeb.ts';
import { fail } from './lib/fail.ts';
import { findChromium } from './lib/findChromium.ts';
import { root } from './lib/root.ts';
import './lib/sourceHooks.ts';
import { startApp } from './lib/startApp.ts';
import { startWebServer } from './lib/startWebServer.ts';

/** Gzipped JavaScript that the first page may load. */
const budget = 640 * 1024;
/**
 * Odd, so the median is one of the measured times.
 */
const runs = 5;

/**
 * Expo runs inside the given project, but the output path starts at the checkout, so all results
 * land in the same `dist`. Unlike `buildWeb`, this builds on each call.
 */
const build = (folder: string, platform: string, output: string) => {
  const { status, stdout, stderr } = spawnSync(
    'expo',
    ['export', '-p', platform, '--output-dir', `${root}/${output}`],
    {
      cwd: `${root}/${folder}`,
      encoding: 'utf8',
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    },
  );
  if (status !== 0) fail(`${stdout}${stderr}\nThe build of ${folder} for ${platform} failed: see above.`);
};

/**
 * Sums the plain size of the bytecode files, not gzipped; without such files it is 0.
 */
const bytecodeSize = (output: string) =>
  globSync(`${output}/**/*.hbc`, { cwd: root }).reduce((sum, file) => sum + statSync(`${root}/${file}`).size, 0);

const browser = await chromium.launch({ executablePath: findChromium() });

/** Time until something can be pressed, and the JavaScript loaded by then. */
async function firstControl(origin: string): Promise<{ milliseconds: number; bytes: number }> {
  const times: number[] = [];
  let bytes = 0;
  for (let run = 0; run < runs; run += 1) {
    // A new context starts with an empty cache, so each run loads the scripts again.
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'it-IT' });
    const page = await context.newPage();
    const scripts: Promise<Buffer>[] = [];
    // Listens before the navigation, or the first scripts could be missed.
    page.on('response', (response) => {
      if (response.request().resourceType() === 'script') scripts.push(response.body());
    });
    const startedAt = performance.now();
    // Returns as soon as the navigation is committed, so waiting for the load event doesn't add to
    // the time.
    await page.goto(origin, { waitUntil: 'commit' });
    // Looks at every frame; a locator would look at growing intervals.
    await page.waitForFunction(() =>
      document.querySelector('button, [role=button], [role=link], input')?.checkVisibility(),
    );
    // Taken before the scripts are gathered and compressed, which would otherwise count as loading
    // time.
    times.push(performance.now() - startedAt);
    // Each run replaces the sum, so the last one counts. Compressing here at a fixed level treats
    // both pages alike, however they were sent.
    bytes = (await Promise.all(scripts)).reduce((sum, script) => sum + gzipSync(script, { level: 9 }).length, 0);
    await context.close();
  }
  // The median: of five sorted times the one at index 2, so a single slow run doesn't shift the
  // result.
  return { milliseconds: times.sort((a, b) => a - b)[Math.floor(runs / 2)] ?? 0, bytes };
}

const web = buildWeb();
build('.', 'android', 'dist/android');
build('scripts/bare-page', 'web', 'dist/bare-web');
build('scripts/bare-page', 'android', 'dist/bare-android');

const app = await startApp({ folder: web.outputDir, webPort: 0, sandboxPort: 0 });
const barePage = await startWebServer({ folder: `${root}/dist/bare-web`, port: 0, settings: () => ({}) });
/**
 * One after the other, so the two pages don't compete for the processor while they are timed.
 */
const own = await firstControl(app.origin);
const bare = await firstControl(barePage.origin);
await Promise.all([browser.close(), app.stop(), barePage.stop()]);

const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;
/**
 * The ratio is the app's value divided by the bare page's: 300 ms beside 200 ms prints × 1.50.
 */
const row = (name: string, value: string, ratio: number) =>
  console.log(`${name.padEnd(44)}${value.padStart(10)}   × ${ratio.toFixed(2)}`);
row('JavaScript of the first page, gzipped', kilobytes(own.bytes), own.bytes / bare.bytes);
row('time to the first control', `${Math.round(own.milliseconds)} ms`, own.milliseconds / bare.milliseconds);
const bytecode = bytecodeSize('dist/android');
row('Hermes bytecode', kilobytes(bytecode), bytecode / bytecodeSize('dist/bare-android'));

/**
 * Must stay a dynamic import: static ones are resolved before `sourceHooks.ts` has run and
 * registered its hooks.
 */
const { measureStore } = await import(`${root}/src/legacy/model/entities/measureStore.bench.ts`);
const { first, again } = measureStore();
const jsonRow = (name: string, ratio: number) =>
  console.log(`${name.padEnd(44)}${''.padStart(10)}   × ${ratio.toFixed(2)}`);
console.log('\n1,000 requests with 5 quotes each, beside JSON.parse and JSON.stringify of them:');
jsonRow('into the empty store', first);
jsonRow('the same ones again', again);

// Checked last, so all figures are printed even when the budget is exceeded. Exactly 640 KB still
// passes.
if (own.bytes > budget)
  fail(`The first page may load ${kilobytes(budget)} of JavaScript: load heavy things when they are needed.`);
