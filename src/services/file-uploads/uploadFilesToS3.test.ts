/*
 * Runs whole uploads against a fake HTTP client that plays both the API and the storage. The tests
 * check the results and also the requests themselves, since their number and order show how far an
 * upload got: signing, storing, confirming.
 */
import { http } from '@/device/http';
import { httpFake } from '@/device/http/fake';
import type { HttpRequest } from '@/device/http/types';
import { left, right } from '../codecs/either';
import { uploadFilesToS3 } from './uploadFilesToS3';

/**
 * The content is the two bytes 72 and 105, which the digest below belongs to. Changing one means
 * changing the other.
 */
const file = { dataUrl: 'data:application/pdf;base64,SGk=', mimeType: 'application/pdf', name: 'a.pdf', size: 2 };
const md5Digest = 'waUpj5Oeh+j5YqXt/CBpGA==';
/**
 * The extra key must not reach the form, and the slash and the space in "key" must come through
 * unchanged in the confirmation's address.
 */
const presigned = {
  key: 'a/b c.pdf',
  'X-Amz-Date': 'date',
  endpoint: 'https://storage.example/bucket',
  Policy: 'policy',
  'X-Amz-Algorithm': 'algorithm',
  'X-Amz-Credential': 'credential',
  'X-Amz-Signature': 'signature',
  added: 'by the server',
};
const upload = (files: (typeof file)[], options = {}) =>
  uploadFilesToS3({ country: 'IT', files, uploadType: 'request_attachment', ...options });

const calls = () => jest.mocked(http.send).mock.calls.map(([request]) => request);

/** Answers as the servers do; `failures` names the step that fails and how. */
const serve = (failures: { presign?: object; store?: object; confirm?: object } = {}) => {
  httpFake.answer = ({ method, url }: HttpRequest) => {
    // The storage is told apart by its address, which has to be checked first: signing is a POST
    // as well.
    if (url === presigned.endpoint) return failures.store ?? { status: 204 };
    return method === 'PATCH' ? (failures.confirm ?? {}) : (failures.presign ?? { body: presigned });
  };
};

test('a file goes straight to the storage', async () => {
  serve();
  expect(await upload([file], { apiToken: 'token' })).toEqual([right({ key: presigned.key, name: 'a.pdf' })]);
  const [ask, store, confirm] = calls();
  expect(ask).toMatchObject({ method: 'POST', headers: { Authorization: 'Bearer token' } });
  expect(JSON.parse(String(ask?.body))).toEqual({
    category: 'request_attachment',
    fileName: 'a.pdf',
    md5Digest,
    mimeType: 'application/pdf',
    size: 2,
  });
  // The signed fields come in the order of the API's answer, followed by the two that the client
  // adds. Neither "endpoint" nor "added" is among them, and there is no Authorization header.
  expect(store).toEqual({
    method: 'POST',
    url: presigned.endpoint,
    headers: { 'Cache-Control': 'no-store' },
    body: {
      parts: [
        ['key', presigned.key],
        ['X-Amz-Date', 'date'],
        ['Policy', 'policy'],
        ['X-Amz-Algorithm', 'algorithm'],
        ['X-Amz-Credential', 'credential'],
        ['X-Amz-Signature', 'signature'],
        ['Content-MD5', md5Digest],
        ['Content-Type', 'application/pdf'],
      ],
      file: { name: 'file', fileName: 'a.pdf', type: 'application/pdf', bytes: new Uint8Array([72, 105]) },
    },
  });
  expect(confirm).toEqual({
    method: 'PATCH',
    url: `${ask?.url}/request_attachment/a/b c.pdf/confirm`,
    headers: { Authorization: 'Bearer token' },
  });
});

test('a guest sends no token, and a failed file does not stop the next', async () => {
  serve();
  // 20 MiB are 20971520 bytes, so this is one byte too many, while the file before it lies right
  // on the limit.
  const tooBig = { ...file, name: 'big.pdf', size: 20971521 };
  const results = await upload([{ ...file, size: 20971520 }, tooBig, file]);
  const stored = right({ key: presigned.key, name: 'a.pdf' });
  expect(results).toEqual([stored, left({ id: 'MAX_SIZE_EXCEEDED', name: 'big.pdf' }), stored]);
  // Three requests for each of the two stored files, and none for the one that is too large.
  expect(calls()).toHaveLength(6);
  for (const { headers } of calls()) expect(headers).not.toHaveProperty('Authorization');
});

// The number is that of the requests sent up to the failure. Wrong types and unreadable data stop
// before the first; an answer without the form's fields fails in decoding, after one.
test.each([
  ['INVALID_MIME_TYPE', 0, { mimeType: 'image/gif' }, {}],
  ['UNKNOWN_ERROR', 0, { dataUrl: 'SGk=' }, {}],
  ['PRESIGNED_POST_FAILED', 1, {}, { presign: { body: {} } }],
  ['UPLOAD_OBJECT_TO_S3_FAILED', 2, {}, { store: { status: 403, body: '<Error/>' } }],
  ['UPLOAD_OBJECT_TO_S3_FAILED', 2, {}, { store: Promise.reject(new Error('offline')) }],
  ['PRESIGNED_CONFIRM_FAILED', 3, {}, { confirm: { status: 500 } }],
])('%s after %i calls', async (id, count, change, failures) => {
  serve(failures);
  expect(await upload([{ ...file, ...change }])).toEqual([left({ id, name: 'a.pdf' })]);
  expect(calls()).toHaveLength(count);
});
