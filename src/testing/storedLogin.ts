import { documentStoreFake } from '../device/document-store/fake';

/** What stands in the app's stored document. */
export const readStored = (): Record<string, unknown> =>
  JSON.parse(documentStoreFake.items['local-storage-db'] ?? '{}').generic ?? {};

/** Makes the app start with somebody logged in. `expiresIn` counts in seconds, from now. */
export const storeLogin = ({ expiresIn = 3600, ...others }: { expiresIn?: number; [key: string]: unknown } = {}) => {
  const auth = {
    access_token: 'access-1',
    expires_at: new Date(Date.now() + expiresIn * 1000).toISOString(),
    expires_in: Math.max(expiresIn, 3600),
    id_token: 'id-1',
    refresh_token: 'refresh-1',
    scope: 'openid offline',
    token_type: 'Bearer',
  };
  const claims = { exp: 2, iat: 1, iss: 'test', user: { email: 'a@b.example', id: 42, roles: [], uuid: 'u-42' } };
  const generic = { auth, 'authentication-claims': claims, 'authentication-version': '2', userId: '42', ...others };
  documentStoreFake.items['local-storage-db'] = JSON.stringify({ generic });
};
