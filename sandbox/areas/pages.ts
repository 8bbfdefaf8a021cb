import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Area, Call } from '../http/Area.ts';
import { pageLayout } from './authorization/pageLayout.ts';

const wantsPage = (call: Call) => call.req.header('Accept')?.includes('text/html') ?? false;

/** Links of mails name this server, as they name the marketplace's own; the app that runs in a browser opens them. */
const linksIntoTheApp = ['/autologin/*', '/authentication/autologin/*', '/authentication/reset-password'];

/** What a person opens in a browser. The last of the areas: its pages take every path that is left. */
export const pages: Area = new Hono();

for (const path of linksIntoTheApp) {
  pages.get(path, (call, next) => {
    const [webOrigin] = call.var.webOrigins;
    const { pathname, search } = new URL(call.req.url);
    return webOrigin === undefined ? next() : Promise.resolve(call.redirect(`${webOrigin}${pathname}${search}`));
  });
}

pages.get('*', async (call, next) => {
  const { pathname, searchParams } = new URL(call.req.url);
  if (!wantsPage(call) || /^\/(api|oauth2)(\/|$)/.test(pathname)) return next();
  return call.html(
    pageLayout(
      'Tarvelino',
      html`<h1>Pagina del sito</h1>
      <p>Qui il sito di Tarvelino mostra <code>${pathname}</code></p>
      ${[...searchParams].map(([name, value]) => html`<p><code>${name}</code>: ${value}</p>`)}`,
    ),
  );
});
