import { t } from '../codecs/t';

const fields = {
  access_token: t.string,
  /** Seconds. */
  expires_in: t.number,
  id_token: t.string,
  refresh_token: t.string,
  scope: t.string,
  token_type: t.string,
};

/** What the authorization server grants. */
export const tokenResponseCodec = t.exact(t.type(fields));
export type TokenResponse = t.TypeOf<typeof tokenResponseCodec>;

/** The same as it is stored, with the moment at which the access token ends. Other versions of the app wrote less. */
export const storedTokensCodec = t.partial({ ...fields, expires_at: t.string });
export type StoredTokens = t.TypeOf<typeof storedTokensCodec>;
