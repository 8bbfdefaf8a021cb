import { html, raw } from 'hono/html';
import { pageLayout } from './pageLayout.ts';

/** A value inside a script: "<" could end the script early. */
const literal = (value: unknown) => raw(JSON.stringify(value).replaceAll('<', '\\u003c'));

/** Ends a login in a browser's pop-up: it can't follow the app's own scheme, so it tells the address to its opener. */
export const popupEndPage = (address: string, webOrigins: readonly string[]) =>
  pageLayout(
    'Accesso completato',
    html`<h1>Accesso completato</h1><p>Puoi chiudere questa finestra.</p>
    <script>
      for (const origin of ${literal(webOrigins)}) window.opener?.postMessage(${literal(address)}, origin);
      window.close();
    </script>`,
  );

/** Ends a login without pages: reports the answer to whoever loaded the frame. */
export const proxyPage = (webOrigins: readonly string[]) => html`<!doctype html>
<meta charset="utf-8">
<title>Tarvelino</title>
<script>
  const answer = new URLSearchParams(location.search);
  const message = JSON.stringify(answer.has('error')
    ? { error: answer.get('error') }
    : { code: answer.get('code'), id_token: answer.get('id_token') });
  const { target } = JSON.parse(answer.get('state') ?? '{}');
  const tell = (page) => {
    for (const origin of ${literal(webOrigins)}) page?.postMessage(message, origin);
  };
  if (target === 'popup') tell(window.opener);
  else if (target === 'webview' && window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
  else tell(window.parent);
</script>`;
