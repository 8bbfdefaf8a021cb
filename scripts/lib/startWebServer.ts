/*
 * Serves a folder of built files over HTTP, with the app's page as the answer to whatever isn't a
 * file there. Assets are streamed, gzipped where it pays and the browser accepts it. The page is
 * put together anew for each request, with the current settings written into its head. The caller
 * gets the origin once the server listens, and a function that stops it.
 */
import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { createGzip } from 'node:zlib';

const types: Readonly<Record<string, string>> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

/**
 * PNG is left out because it is compressed already.
 */
const compressed = new Set(['.css', '.js', '.json', '.svg', '.ttf']);

type Options = {
  folder: string;
  port: number;
  /** Written into the page, so one build serves any sandbox. */
  settings: () => Readonly<Record<string, string>>;
};

export type WebServer = { origin: string; stop: () => Promise<void> };

/** Serves a built browser version. Any path without a file shows the app. */
export function startWebServer({ folder, port, settings }: Options): Promise<WebServer> {
  const page = () => {
    const record = JSON.stringify(settings()).replaceAll('<', '\\u003c');
    const script = `<script>globalThis.tarvelinoSettings = ${record};</script>`;
    // The replacement is a function because in a plain string `$&` and the like have a special
    // meaning, and a setting may contain them.
    return readFileSync(join(folder, 'index.html'), 'utf8').replace('</head>', () => `${script}</head>`);
  };

  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    let path = '/';
    try {
      path = normalize(decodeURIComponent(pathname));
    } catch {
      // An address that can't be read shows the app, like any unknown one.
    }
    const file = join(folder, path);
    const extension = extname(file);
    // HTML never counts as an asset, so a request for `/index.html` gets the page with its
    // settings, too.
    const isAsset = extension !== '.html' && file.startsWith(folder) && existsSync(file) && statSync(file).isFile();
    if (!isAsset) {
      // Not stored by the browser, because the settings can differ at the next request.
      response.writeHead(200, { 'Content-Type': types['.html'], 'Cache-Control': 'no-store' }).end(page());
      return;
    }
    const isCompressed = compressed.has(extension) && /\bgzip\b/.test(String(request.headers['accept-encoding']));
    // Browsers may keep assets for a year without asking again, so a file with new content needs a
    // new name.
    response.writeHead(200, {
      'Content-Type': types[extension] ?? 'application/octet-stream',
      'Cache-Control': 'public, max-age=31536000, immutable',
      ...(isCompressed && { 'Content-Encoding': 'gzip' }),
    });
    const content = createReadStream(file);
    (isCompressed ? content.pipe(createGzip()) : content).pipe(response);
  });

  return new Promise((resolve, reject) => {
    // Without this a taken port would leave the promise pending and the error unhandled.
    server.once('error', reject);
    server.listen(port, () => {
      // Asks the server for its port, since with port 0 the system chooses one.
      resolve({
        origin: `http://localhost:${(server.address() as AddressInfo).port}`,
        stop: () =>
          new Promise((stopped) => {
            server.close(() => stopped());
            // `close` only stops new connections and waits for open ones; ending those lets `stop`
            // finish promptly.
            server.closeAllConnections();
          }),
      });
    });
  });
}
