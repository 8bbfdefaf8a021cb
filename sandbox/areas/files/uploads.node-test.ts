/*
 * Runs the presigned upload against a real sandbox, from permission to reading the file back. The
 * helper collects the status of each step, and the tests compare these lists for a good file, for
 * names that ask for a failure and for altered content.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { after, before, test } from 'node:test';
import { type Sandbox, startSandbox } from '../../server.ts';

let sandbox: Sandbox;
before(async () => {
  // Port 0 lets the system pick a free one, so addresses are built from sandbox.origin.
  sandbox = await startSandbox({ port: 0, webOrigins: [] });
});
after(() => sandbox.stop());

const mimeType = 'image/png';
const content = 'a picture';
const md5Digest = createHash('md5').update(content).digest('base64');

/** The three steps of the app; tells how each one was answered. */
async function upload(fileName: string, sent = content) {
  const path = `${sandbox.origin}/api/v1/uploads/presigned-post`;
  // Digest and size describe `content` even when `sent` differs, which is how a test sends a file
  // other than the signed one.
  const presigned = await fetch(path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ category: 'message', fileName, md5Digest, mimeType, size: content.length }),
  });
  // Without a permission there is no endpoint or key to go on with.
  if (!presigned.ok) return { statuses: [presigned.status], key: '' };
  const { endpoint, ...fields } = await presigned.json();
  const form = new FormData();
  for (const [name, value] of Object.entries<string>(fields)) form.append(name, value);
  form.append('Content-MD5', md5Digest);
  form.append('Content-Type', mimeType);
  form.append('file', new Blob([sent], { type: mimeType }), fileName);
  // No Content-Type header is given, because fetch must write it with the boundary of the form.
  const stored = await fetch(endpoint, { method: 'POST', body: form });
  // Confirmation is tried even after a failed store, which shows that nothing was kept: the third
  // status is then 404.
  const confirmed = await fetch(`${path}/message/${fields.key}/confirm`, { method: 'PATCH' });
  return { statuses: [presigned.status, stored.status, confirmed.status], key: fields.key };
}

const read = (key: string) => fetch(`${sandbox.origin}/assets/${key}`);

test('a file can be read once it is confirmed', async () => {
  const { statuses, key } = await upload('una foto.png');
  assert.deepEqual(statuses, [200, 204, 204]);
  assert.equal(await (await read(key)).text(), content);

  const unconfirmed = await upload('confirm-fail.png');
  assert.deepEqual(unconfirmed.statuses, [200, 204, 500]);
  assert.equal((await read(unconfirmed.key)).status, 404);
});

test('each step can fail', async () => {
  assert.deepEqual((await upload('presign-fail.png')).statuses, [500]);
  assert.deepEqual((await upload('store-fail.png')).statuses, [200, 500, 404]);
  assert.deepEqual((await upload('other.png', 'another picture')).statuses, [200, 403, 404]);
});
