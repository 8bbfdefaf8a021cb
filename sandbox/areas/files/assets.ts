/*
 * Serves pictures and uploaded files under one path. Page pictures are drawn from their path
 * alone, while other paths are looked up among the stored files and need a confirmed one with
 * content.
 */
import { Hono } from 'hono';
import type { StoredFile } from '../../data/types/files.ts';
import { createPdf } from '../../drawing/createPdf.ts';
import { drawPicture } from '../../drawing/drawPicture.ts';
import type { Area } from '../../http/Area.ts';
import { Refusal } from '../../http/Refusal.ts';
import { assetsPath } from '../../views/uploadRecord.ts';

/** Every stored file, and the pictures of the marketplace's pages. */
export const assets: Area = new Hono();

/**
 * Undefined stands for a file whose content has not arrived. Stored bytes are copied; a drawing or
 * PDF is made anew for each request.
 */
function bytesOf({ content, name, mimeType }: StoredFile): Uint8Array<ArrayBuffer> | undefined {
  if (content === null) return undefined;
  if ('bytes' in content) return new Uint8Array(content.bytes);
  return new Uint8Array(mimeType === 'application/pdf' ? createPdf(name) : drawPicture(content.drawing));
}

/** Pages ask for a picture in two sizes; both show the same. */
const variantOf = (path: string) =>
  [...path.replace('@2x', '')].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1_000_003, 7);

// This route must come before the general one below, whose pattern also matches its paths. Hono
// tries handlers in the order they were added.
assets.get(`${assetsPath}/fe-cdn/:path{.+}`, (call) => {
  const path = call.req.param('path');
  if (!/\.(jpe?g|png)$/.test(path)) throw new Refusal(404, 'Only pictures are drawn here');
  // The same path gives the same variant: "a" gives 7 * 31 + 97 = 314. The answer is a PNG even
  // when the path ends in .jpg.
  const picture = drawPicture({ motif: 'work', variant: variantOf(path) });
  return call.body(new Uint8Array(picture), 200, { 'Content-Type': 'image/png', 'Cache-Control': 'max-age=3600' });
});

assets.get(`${assetsPath}/:path{.+}`, (call) => {
  const path = call.req.param('path');
  const { files } = call.var.state;
  // The sizes are folders, and every one of them holds the original.
  const key = path.replace(/^(xs|s|m|l|xl)\//, '');
  // An unconfirmed file counts as absent. `xl/message/1/a.png` is looked up as `message/1/a.png`.
  const file = files.find((candidate) => candidate.key === key && candidate.confirmed);
  const bytes = file && bytesOf(file);
  if (file === undefined || bytes === undefined) throw new Refusal(404, `No file is called "${key}"`);
  return call.body(bytes, 200, { 'Content-Type': file.mimeType, 'X-Content-Type-Options': 'nosniff' });
});
