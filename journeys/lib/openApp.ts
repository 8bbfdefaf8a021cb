import { after, before } from 'node:test';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { findChromium } from '../../scripts/lib/findChromium.ts';
import { root } from '../../scripts/lib/root.ts';
import { type RunningApp, startApp } from '../../scripts/lib/startApp.ts';

type Options = {
  /** Build settings that differ from the sandbox's own. */
  settings?: Readonly<Record<string, string>>;
};

export type Device = { page: Page; context: BrowserContext };

export type Journey = {
  readonly app: RunningApp;
  /** A phone with nothing stored, showing the app. `path` is the link that starts it. */
  openPhone: (options?: { path?: string; width?: number; height?: number }) => Promise<Device>;
};

/** Starts the app with a sandbox and a browser of its own for the journeys of a file, and ends them afterwards. */
export function startJourney({ settings }: Options = {}): Journey {
  let app: RunningApp | undefined;
  let browser: Browser | undefined;

  before(async () => {
    app = await startApp({ folder: `${root}/dist/web`, webPort: 0, sandboxPort: 0, settings });
    browser = await chromium.launch({
      executablePath: findChromium(),
      args: ['--disable-gpu', '--disable-quic', '--no-first-run', '--disable-background-networking', '--disable-sync'],
    });
  });
  after(async () => {
    await browser?.close();
    await app?.stop();
  });

  const running = () => {
    if (!app || !browser) throw new Error('The journey has not started yet.');
    return { app, browser };
  };

  return {
    get app() {
      return running().app;
    },
    openPhone: async ({ path = '', width = 390, height = 844 } = {}) => {
      const context = await running().browser.newContext({
        viewport: { width, height },
        locale: 'it-IT',
        timezoneId: 'Europe/Rome',
      });
      context.setDefaultTimeout(15_000);
      const page = await context.newPage();
      await page.goto(`${running().app.origin}/${path}`);
      return { page, context };
    },
  };
}
