/*
 * Brings one file into the storage in three steps: the API signs a form for it, the file goes with
 * that form to the storage itself, and the API is told that it has arrived. Each step needs the
 * one before, and the first failure ends the upload with the id of its step. Inside, a string
 * stands for failure and an object for success; uploadFileToS3 turns this into an Either and adds
 * the file's name.
 */
import { cryptography } from '@/device/cryptography';
import { http } from '@/device/http';
import { type Either, isLeft, left, pipe, right } from '../codecs/either';
import { t } from '../codecs/t';
import { getApiBaseUrl } from '../configuration/configuration';
import type { Country } from '../localization/countries';
import { fromBase64, toBase64 } from '../primitives/bytes';
import { post, send, withBody, withDecoder, withHeaders } from '../rest-api/request';
import { awsUploadConfiguration, type UploadType } from './awsUploadConfiguration';
import type { PickedFile } from './PickedFile';

export type UploadErrorId =
  | 'INVALID_MIME_TYPE'
  | 'MAX_SIZE_EXCEEDED'
  | 'PRESIGNED_POST_FAILED'
  | 'UPLOAD_OBJECT_TO_S3_FAILED'
  | 'PRESIGNED_CONFIRM_FAILED'
  | 'UNKNOWN_ERROR';

/** Under which key the storage holds the file, or why it doesn't. */
export type UploadResult = Either<{ id: UploadErrorId; name: string }, { key: string; name: string }>;

export type Upload = { apiToken?: string; country: Country; file: PickedFile; uploadType: UploadType };

/** The form that the storage service accepts for one file. */
const PresignedPost = t.exact(
  t.type({
    Policy: t.string,
    'X-Amz-Algorithm': t.string,
    'X-Amz-Credential': t.string,
    'X-Amz-Date': t.string,
    'X-Amz-Signature': t.string,
    endpoint: t.string,
    key: t.string,
  }),
);

/**
 * From "data:application/pdf;base64,SGk=" only "SGk=" is decoded, which gives the bytes 72 and
 * 105. What comes before the comma isn't checked, so the data must be in base64.
 */
const getBytes = ({ dataUrl }: PickedFile) => {
  const comma = dataUrl.indexOf(',');
  if (comma < 0) throw new Error('Not a data URL.');
  return fromBase64(dataUrl.slice(comma + 1));
};

/**
 * The endpoint is taken out because it is the address and no field of the form. PresignedPost has
 * already dropped every key that it doesn't list, so nothing else from the API's answer gets into
 * the form.
 */
const store = async (
  { endpoint, ...fields }: t.TypeOf<typeof PresignedPost>,
  file: PickedFile,
  content: { bytes: Uint8Array; md5Digest: string },
): Promise<boolean> => {
  try {
    const { status } = await http.send({
      method: 'POST',
      url: endpoint,
      // The HTTP client names the form's content type itself, since only it knows the boundary between the parts.
      headers: { 'Cache-Control': 'no-store' },
      body: {
        parts: [...Object.entries(fields), ['Content-MD5', content.md5Digest], ['Content-Type', file.mimeType]],
        file: { name: 'file', fileName: file.name, type: file.mimeType, bytes: content.bytes },
      },
    });
    return status >= 200 && status <= 299;
  } catch {
    // A request that breaks off counts like a refusal, so that the caller reports the storage step
    // and not UNKNOWN_ERROR.
    return false;
  }
};

const upload = async ({ apiToken, country, file, uploadType }: Upload): Promise<{ key: string } | UploadErrorId> => {
  const { allowedMimeTypes, maxSize } = awsUploadConfiguration[uploadType];
  // Both checks come before the first request and go by what the file says of itself, not by its
  // bytes. A size equal to the limit is accepted.
  if (!allowedMimeTypes.includes(file.mimeType)) return 'INVALID_MIME_TYPE';
  if (file.size > maxSize) return 'MAX_SIZE_EXCEEDED';

  const bytes = getBytes(file);
  // The same digest goes to the API with the request for the form and to the storage within the
  // form.
  const md5Digest = toBase64(await cryptography.md5(bytes));
  const uploads = `${getApiBaseUrl(country)}/api/v1/uploads/presigned-post`;
  // A guest sends no Authorization header at all, rather than one with an empty token. The header
  // goes on the two requests to the API and not on the one to the storage.
  const withToken = withHeaders(apiToken ? { Authorization: `Bearer ${apiToken}` } : {});

  const { mimeType, name: fileName, size } = file;
  const presigned = await pipe(
    post,
    withToken,
    withBody({ category: uploadType, fileName, md5Digest, mimeType, size }),
    withDecoder(PresignedPost),
  )(uploads)();
  if (isLeft(presigned)) return 'PRESIGNED_POST_FAILED';

  const { data } = presigned.right;
  if (!(await store(data, file, { bytes, md5Digest }))) return 'UPLOAD_OBJECT_TO_S3_FAILED';

  // The server reads the key, slashes included, as it gave it.
  const confirmation = { url: `${uploads}/${uploadType}/${data.key}/confirm`, options: { method: 'PATCH' } };
  return isLeft(await withToken(send)(confirmation)()) ? 'PRESIGNED_CONFIRM_FAILED' : { key: data.key };
};

/** Gives the upload as a task that runs when called and never rejects. */
export const uploadFileToS3 = (request: Upload) => async (): Promise<UploadResult> => {
  const { name } = request.file;
  // Catches what has no id of its own, such as a data URL without a comma.
  const outcome = await upload(request).catch((): UploadErrorId => 'UNKNOWN_ERROR');
  return typeof outcome === 'string' ? left({ id: outcome, name }) : right({ key: outcome.key, name });
};
