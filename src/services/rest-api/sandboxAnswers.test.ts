import { grantTokens } from '@sandbox/areas/authorization/tokens';
import { createState } from '@sandbox/data/createState';
import { createApp } from '@sandbox/http/createApp';
import { list } from '../codecs/collections';
import {
  CardResource,
  CountersResource,
  MerchantResource,
  PayPalResource,
  SelfResource,
  WalletResource,
} from './resources';

const state = createState();
const sandbox = createApp(state, []);
const self = '/api/v1/users/self';

/** Customers have neither a wallet nor cards, and not every merchant has linked an account. */
const refusals = [403, 404];

it.each(state.users.filter(({ email }) => !email.endsWith('@posta.example')))('$email is understood', async (user) => {
  const session = { impersonated: false, nonce: '', socialProvider: null };
  const { access_token: token } = grantTokens(state, user, 'tarvelino-frontend', session);
  const isMerchant = user.roles.includes('MERCHANT');
  const read = [
    [self, SelfResource, true],
    [`${self}/counters`, CountersResource, true],
    [`${self}/merchants`, list(MerchantResource), true],
    [`${self}/wallet`, WalletResource, isMerchant],
    [`${self}/cards`, list(CardResource), isMerchant],
    [`${self}/paypal`, PayPalResource, state.payPalAccounts.some(({ userId }) => userId === user.id)],
  ] as const;
  for (const [path, codec, isThere] of read) {
    const answer = await sandbox.request(path, { headers: { Authorization: `Bearer ${token}` } });
    if (!isThere) expect(refusals).toContain(answer.status);
    else expect([path, codec.decode(await answer.json())]).toMatchObject([path, { _tag: 'Right' }]);
  }
});
