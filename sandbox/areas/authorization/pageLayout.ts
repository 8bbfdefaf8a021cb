/*
 * Wraps a page's content in the common HTML document, with its header and inline styles. The login
 * page, the refusal page and the pop-up's last page pass through here, so a change to the styles
 * reaches all three. The title and the content go through Hono's html helper, which escapes plain
 * strings, while the style sheet is inserted raw and therefore has to stay a constant without
 * values from a request.
 */
import { html, raw } from 'hono/html';

/**
 * Taken from the helper's own result, which in Hono can be a promise as well as a string.
 */
type Html = ReturnType<typeof html>;

/**
 * The class names and the form's two columns depend on the markup of the login page: from 900px
 * on, its two sections stand side by side. At the full 960px, padding leaves 880px, and the first
 * column and the gap leave 504px for the accounts. Two of their columns need 2 × 240 + 8 = 488px,
 * so they fit. In the narrow layout at most 372px remain, which gives one column.
 */
const styles = `
  :root { color-scheme: light; font: 16px/1.5 Inter, system-ui, sans-serif; color: #172b4d; background: #f4f6f9; }
  * { box-sizing: border-box; }
  body { margin: 0; min-height: 100vh; display: grid; place-items: start center; padding: 24px 16px; }
  main { width: 100%; max-width: 420px; background: #fff; border-radius: 16px; padding: 28px 24px;
    box-shadow: 0 1px 2px #172b4d14, 0 8px 24px #172b4d14; overflow-wrap: anywhere; }
  header { display: flex; align-items: center; gap: 10px; margin-bottom: 20px; font-weight: 700; font-size: 18px; }
  header i { width: 28px; height: 28px; border-radius: 8px; background: #0a6ebd; display: grid; place-items: center;
    color: #fff; font-style: normal; }
  h1 { font-size: 24px; line-height: 1.25; margin: 0 0 8px; }
  h2 { font-size: 16px; margin: 0 0 4px; }
  section + section { margin-top: 28px; }
  p { margin: 0 0 20px; color: #53627a; }
  label { display: block; font-weight: 600; margin-bottom: 16px; }
  input:not([type=checkbox]) { display: block; width: 100%; margin-top: 6px; padding: 12px 14px; font: inherit;
    border: 1px solid #b6c0cf; border-radius: 8px; color: inherit; background: #fff; }
  .tick { display: flex; gap: 10px; align-items: center; font-weight: 400; }
  .tick input { width: 20px; height: 20px; margin: 0; accent-color: #0a6ebd; }
  button { width: 100%; min-height: 48px; font: inherit; font-weight: 600; border-radius: 8px; cursor: pointer;
    border: 1px solid #0a6ebd; background: #0a6ebd; color: #fff; }
  button.quiet { background: none; color: #0a6ebd; border-color: transparent; margin-top: 8px; }
  a { display: block; margin-top: 8px; padding: 11px; border: 1px solid #b6c0cf; border-radius: 8px; color: inherit;
    font-weight: 600; text-align: center; text-decoration: none; }
  .accounts { list-style: none; margin: 0; padding: 0; display: grid; gap: 8px;
    grid-template-columns: repeat(auto-fill, minmax(240px, 1fr)); }
  .accounts button { text-align: left; background: #fff; color: inherit; border-color: #dbe1ea; padding: 10px 14px;
    height: 100%; line-height: 1.35; }
  .accounts small { display: block; font-weight: 400; font-size: 14px; color: #53627a; }
  button:hover { filter: brightness(.94); }
  :focus-visible { outline: 3px solid #7cc0f5; outline-offset: 2px; }
  @media (min-width: 900px) {
    main:has(form) { max-width: 960px; padding: 32px 40px 40px; }
    form { display: grid; grid-template-columns: 320px 1fr; gap: 56px; }
    section + section { margin-top: 0; }
  }
  code { font: 14px/1.5 ui-monospace, monospace; }
`;

/** The look of every page that this server shows to a person. */
export const pageLayout = (title: string, content: Html): Html => html`<!doctype html>
<html lang="it">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
    <style>${raw(styles)}</style>
  </head>
  <body><main><header class="header"><i aria-hidden="true">T</i>Tarvelino</header>${content}</main></body>
</html>`;
