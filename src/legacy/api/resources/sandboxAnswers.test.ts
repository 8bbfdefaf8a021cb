import { createState } from '@sandbox/data/createState';
import { createApp } from '@sandbox/http/createApp';
import { httpFake } from '@/device/http/fake';
import { storeTokens } from '@/services/session/tokenStore';
import { createStore } from '../../model/createStore';
import type { ApiAction } from '../ApiAction';

/** A store whose calls are answered by the sandbox, for the owner of a demo account. */
const logIn = async (email: string) => {
  const state = createState();
  const user = state.users.find((account) => account.email === email);
  if (!user) throw new Error(`There is no account ${email}.`);
  state.grants.push({
    accessExpiresAt: '2100-01-01T00:00:00.000Z',
    accessToken: 'access',
    clientId: '',
    impersonated: false,
    nonce: '',
    refreshToken: 'refresh',
    revoked: false,
    rotatedAt: null,
    socialProvider: null,
    userId: user.id,
  });
  await storeTokens({
    access_token: 'access',
    expires_in: 3600,
    id_token: '',
    refresh_token: 'refresh',
    scope: '',
    token_type: 'bearer',
  });

  const sandbox = createApp(state, []);
  httpFake.answer = async ({ body, headers, method, url }) => {
    const answer = await sandbox.request(url, { body: body as string | undefined, headers, method });
    return { body: await answer.text(), status: answer.status };
  };
  return createStore({
    appName: 'Test',
    initialState: { config: { i18n: { country: 'IT' } }, entities: { me: { roles: user.roles } } },
  });
};

type Case = ApiAction['API'] & { email: string };

const customer = 'carla@demo.example';
const merchant = 'marco@demo.example';
const picture = { mimeType: 'image/png', name: 'tubo.png', size: 5, content: 'aGVsbG8=' };

it.each<Case>([
  { email: customer, route: { domain: 'configs', name: 'GET_CONFIG' }, auth: false },
  { email: customer, route: { domain: 'presence', name: 'GET', query: { userUuids: 'one,two' } }, auth: false },
  { email: customer, route: { domain: 'settings', name: 'GET_SETTINGS_NOTIFICATIONS' } },
  { email: merchant, route: { domain: 'settings', name: 'GET_SETTINGS_NOTIFICATIONS' } },
  {
    email: customer,
    route: { domain: 'settings', name: 'UPDATE_SETTINGS_NOTIFICATIONS' },
    body: { global: { marketing: true } },
  },
  {
    email: merchant,
    route: { domain: 'uploads', name: 'CREATE' },
    body: { ...picture, destination: { category: 'message' } },
  },
  { email: customer, route: { domain: 'counters', name: 'QUERY' } },
  { email: customer, route: { domain: 'me', name: 'GET' } },
  { email: merchant, route: { domain: 'me', name: 'GET' } },
])('$email understands $route.domain $route.name', async ({ email, ...API }) => {
  const store = await logIn(email);
  expect(await store.dispatch({ API })).toMatchObject({ ok: true, payload: expect.anything() });
});
