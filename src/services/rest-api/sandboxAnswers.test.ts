/*
 * Checks the app's codecs, fetchers and uploads against the answers of the sandbox server, so that
 * a difference between the two shows up here. The first test logs in as one user after another and
 * reads that user's resources. The others connect the sandbox without a login: uploads are checked
 * by their results and by the state that the sandbox keeps, experiments by the fetched value
 * alone.
 */
import { createState } from '@sandbox/data/createState';
import { sandboxSettings } from '@sandbox/sandboxSettings';
import { build } from '@/device/build';
import { connectSandbox } from '@/testing/connectSandbox';
import { logInToSandbox } from '@/testing/logInToSandbox';
import { list } from '../codecs/collections';
import { isRight } from '../codecs/either';
import type { t } from '../codecs/t';
import { environment, getApiBaseUrl } from '../configuration/configuration';
import { createExperimentsFetcher } from '../experiments/createExperimentsFetcher';
import { uploadFilesToS3 } from '../file-uploads/uploadFilesToS3';
import { createFetcher } from './createFetcher';
import {
  CardResource,
  CountersResource,
  MerchantResource,
  PayPalResource,
  SelfResource,
  WalletResource,
} from './resources';

const apiBaseUrl = getApiBaseUrl('IT');
const self = '/api/v1/users/self';

// Puts back `environment.development` too, which the last test replaces.
afterEach(() => jest.restoreAllMocks());

it.each(createState().users.filter(({ email }) => !email.endsWith('@posta.example')))(
  '$email is understood',
  async ({ email, id, roles }) => {
    const { apiToken, state } = await logInToSandbox(email);
    const isMerchant = roles.includes('MERCHANT');
    // Customers have neither a wallet nor cards, and not every merchant has linked an account.
    const read: [path: string, codec: t.Mixed, isThere: boolean][] = [
      [self, SelfResource, true],
      [`${self}/counters`, CountersResource, true],
      [`${self}/merchants`, list(MerchantResource), true],
      [`${self}/wallet`, WalletResource, isMerchant],
      [`${self}/cards`, list(CardResource), isMerchant],
      [`${self}/paypal`, PayPalResource, state.payPalAccounts.some(({ userId }) => userId === id)],
    ];
    for (const [path, codec, isThere] of read) {
      const answer = await createFetcher(path, codec)({ apiBaseUrl, apiToken, signal: undefined })();
      // A resource that isn't there has to come back as a Left, so absence is checked as strictly
      // as presence. The path is in the pair so that a failed comparison names it.
      expect([path, isRight(answer)]).toEqual([path, isThere]);
    }
  },
);

it('gives files to the store, which keeps what the server has confirmed', async () => {
  const state = connectSandbox();
  const file = { dataUrl: 'data:image/png;base64,aGVsbG8=', mimeType: 'image/png', name: 'il tubo.png', size: 5 };
  const files = [file, { ...file, name: 'store-fail.png' }, { ...file, name: 'confirm-fail.png' }];
  const results = await uploadFilesToS3({ country: 'IT', files, uploadType: 'request_attachment' });
  expect(results).toMatchObject([
    { right: { name: 'il tubo.png' } },
    { left: { id: 'UPLOAD_OBJECT_TO_S3_FAILED' } },
    { left: { id: 'PRESIGNED_CONFIRM_FAILED' } },
  ]);
  // The lengths of the arrays must match as well: three files leave three records, also the two
  // whose upload failed. The five stored bytes agree with the `size` of 5 given above.
  expect(state.files.filter(({ name }) => files.some((sent) => sent.name === name))).toMatchObject([
    { confirmed: true, content: { bytes: new Uint8Array([104, 101, 108, 108, 111]) } },
    { confirmed: false, content: null },
    { confirmed: false },
  ]);
});

it('finds the running experiments', async () => {
  jest.replaceProperty(environment, 'development', false);
  Object.assign(build.settings, sandboxSettings(apiBaseUrl));
  connectSandbox();
  const groups = { control: 0, variant: 0 };
  // Both groups go in as 0 and the variant comes back as 100, so the shares don't stem from this
  // argument. A name that isn't running, here `unknown`, is left out of the result.
  const fetchExperiments = createExperimentsFetcher({ 'beta-s-login-rebranding': groups, unknown: groups });
  expect(await fetchExperiments()).toMatchObject({
    right: [{ groups: { control: 0, variant: 100 }, name: 'beta-s-login-rebranding' }],
  });
});
