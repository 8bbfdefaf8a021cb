// Draws the app's icon, favicon and start picture from the brand symbol: run it after a change of the symbol.
import { mkdirSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { findChromium } from './lib/findChromium.ts';
import { root } from './lib/root.ts';

// The app's modules are read by the bundler's rules, which the tools' type check doesn't know.
const { symbolOutline }: { symbolOutline: string } = await import(`${root}/src/design/kelvora-ui/brandOutlines.ts`);

const blue = '#0066FF';

type Picture = {
  name: string;
  size: number;
  background: string;
  symbol: string /** Share of the height. */;
  share: number;
};

const pictures: readonly Picture[] = [
  { name: 'icon', size: 1024, background: blue, symbol: '#FFFFFF', share: 0.56 },
  // Android cuts its own shape out of the middle two thirds.
  { name: 'adaptive-icon', size: 1024, background: 'transparent', symbol: '#FFFFFF', share: 0.4 },
  { name: 'splash', size: 512, background: 'transparent', symbol: blue, share: 1 },
  { name: 'favicon', size: 48, background: 'transparent', symbol: blue, share: 1 },
];

mkdirSync(`${root}/assets`, { recursive: true });
const browser = await chromium.launch({ executablePath: findChromium() });
for (const { name, size, background, symbol, share } of pictures) {
  const page = await browser.newPage({ viewport: { width: size, height: size } });
  await page.setContent(
    `<body style="margin:0;height:100vh;display:grid;place-items:center;background:${background}">
      <svg viewBox="0 0 22 24" height="${size * share}"><path d="${symbolOutline}" fill="${symbol}"/></svg>
    </body>`,
  );
  await page.screenshot({ path: `${root}/assets/${name}.png`, omitBackground: true });
}
await browser.close();
