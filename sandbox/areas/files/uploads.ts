/*
 * Takes in files by two routes. The direct one carries base64 content and yields a confirmed file
 * at once. The other needs three calls in order: presigned-post records an empty file and signs a
 * policy, /store checks the form against that policy and fills in the bytes, and confirm makes the
 * file readable. The key made at the start ties the three together in the state's files.
 */
import { createHash, createHmac, randomBytes, randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import type { Area } from '../../http/Area.ts';
import { answerNothing } from '../../http/answers.ts';
import { requireCaller } from '../../http/callers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { integer, oneOf, record, text } from '../../http/readers.ts';
import { currentInstant } from '../../state/currentTime.ts';
import { uploadRecord } from '../../views/uploadRecord.ts';
import { mimeTypes, olderCategories, storeRules } from './uploadRules.ts';

/** Two ways for a file to get here: inside a call, or straight into the store with a signed permission. */
export const uploads: Area = new Hono();

/**
 * Each run of other characters becomes one hyphen, so "una foto.png" ends as "una-foto.png" and
 * the name adds no slash. The UUID keeps files of the same name apart.
 */
const createKey = (category: string, name: string) => `${category}/${randomUUID()}/${name.replace(/[^\w.-]+/g, '-')}`;

/** A name that a test gives a file to see the upload fail at one of its steps. */
const failOn = (name: string, step: string) => {
  if (name.includes(step)) throw new Refusal(500, `The name asks for a failure: "${step}"`);
};

uploads.post('/api/v1/uploads', async (call) => {
  requireCaller(call);
  const { state } = call.var;
  const { name, size, mimeType, content, destination } = await readBody(
    call,
    record({
      name: text,
      size: integer,
      // The records of the marketplace have no word for the last one.
      mimeType: oneOf(...mimeTypes, 'image/tiff'),
      content: text,
      destination: record({ category: oneOf(...olderCategories) }),
    }),
  );
  // The bare word is enough on this route, so a name such as "store-fail.png" fails here too.
  failOn(name, 'fail');
  const bytes = Buffer.from(content, 'base64');
  // Buffer.from skips characters that are not base64 and forgives missing padding, so the bytes
  // are encoded again and compared. "YQ" decodes to the same single byte as "YQ==" but is refused.
  // The size counts decoded bytes.
  if (bytes.length !== size || bytes.toString('base64') !== content) {
    throw new Refusal(400, 'The content is not the base64 text of a file of this size', errorCodes.invalidEntity);
  }
  const key = createKey(destination.category, name);
  state.files.push({
    key,
    name,
    size,
    mimeType: mimeType === 'image/tiff' ? 'image/jpeg' : mimeType,
    category: destination.category,
    confirmed: true,
    content: { bytes },
  });
  return call.json(uploadRecord(state, key));
});

/**
 * The key is drawn when the module loads, so a policy signed before a restart is refused after it.
 */
const signingKey = randomBytes(32);
const sign = (policy: string) => createHmac('sha256', signingKey).update(policy).digest('hex');

uploads.post('/api/v1/uploads/presigned-post', async (call) => {
  const { state } = call.var;
  const { category, fileName, md5Digest, mimeType, size } = await readBody(
    call,
    record({
      category: oneOf(...Object.keys(storeRules)),
      fileName: text,
      md5Digest: text,
      mimeType: oneOf(...mimeTypes),
      size: integer,
    }),
  );
  // This comes before the file is recorded, so a failed permission leaves no entry behind.
  failOn(fileName, 'presign-fail');
  const rules = storeRules[category];
  if (!rules?.mimeTypes.includes(mimeType) || size > rules.maxSize) {
    throw new Refusal(422, 'Such a file is not allowed here', errorCodes.invalidEntity);
  }
  const key = createKey(category, fileName);
  // The entry starts without content and unconfirmed; the two later calls fill in one each.
  state.files.push({ key, name: fileName, mimeType, size, category, confirmed: false, content: null });
  // The signature covers this base64 text, not the JSON inside, so /store has to check the string
  // exactly as it arrives.
  const policy = Buffer.from(JSON.stringify({ key, md5Digest, mimeType, size })).toString('base64');
  // The date loses its hyphens, colons and fraction: 2030-01-02T03:04:05.678Z becomes
  // 20300102T030405Z.
  return call.json({
    Policy: policy,
    'X-Amz-Algorithm': 'AWS4-HMAC-SHA256',
    'X-Amz-Credential': 'sandbox',
    'X-Amz-Date': currentInstant(state).replace(/[-:]|\.\d+/g, ''),
    'X-Amz-Signature': sign(policy),
    endpoint: `${state.origin}/store`,
    key,
  });
});

uploads.post('/store', async (call) => {
  // A body that cannot be parsed becomes an empty form, which the next check answers with 403.
  const form = await call.req.parseBody().catch(() => ({}) as Record<string, string | File>);
  const { file, Policy: policy, key } = form;
  // The signature is compared before the policy is decoded, so JSON.parse gets only text whose
  // signature matched.
  if (typeof policy !== 'string' || sign(policy) !== form['X-Amz-Signature'] || !(file instanceof File)) {
    return call.text('The form is not the one that was signed', 403);
  }
  const signed = JSON.parse(Buffer.from(policy, 'base64').toString());
  const bytes = new Uint8Array(await file.arrayBuffer());
  const digest = createHash('md5').update(bytes).digest('base64');
  const stored = call.var.state.files.find((candidate) => candidate.key === signed.key);
  // The digest has to agree in three places: the policy, the bytes that arrived and the form's own
  // field. Key and kind must match the policy as well.
  if (
    stored === undefined ||
    signed.key !== key ||
    signed.md5Digest !== digest ||
    signed.md5Digest !== form['Content-MD5'] ||
    signed.mimeType !== form['Content-Type']
  ) {
    return call.text('The file is not the one that was signed', 403);
  }
  // Failing before the content is set leaves the entry empty, so confirming it afterwards gives
  // 404.
  if (stored.name.includes('store-fail')) return call.text('The name asks for a failure', 500);
  stored.content = { bytes };
  return call.body(null, 204);
});

// The key itself contains slashes, hence the pattern that runs across them.
uploads.patch('/api/v1/uploads/presigned-post/:category/:key{.+}/confirm', (call) => {
  const { category, key } = call.req.param();
  const stored = call.var.state.files.find((file) => file.key === key && file.category === category);
  // The loose comparison covers both an unknown key and an entry whose bytes never came.
  if (stored?.content == null) throw new Refusal(404, 'No such file has arrived');
  // The content is there by now, but the file stays unconfirmed and so cannot be read.
  failOn(stored.name, 'confirm-fail');
  stored.confirmed = true;
  return answerNothing(call);
});
