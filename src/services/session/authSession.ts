import { isRight } from '../codecs/either';
import { t } from '../codecs/t';
import { getSessionStorage } from '../storage/getSessionStorage';
import { keys } from '../storage/keys';

const codec = t.type({ codeVerifier: t.string, nonces: t.array(t.string), redirectUri: t.string });

/**
 * What an authorization in progress leaves for the exchange of its code: the proof key of this run of the app, every
 * nonce sent in it, oldest first, and the redirect address of the latest authorization.
 */
export type AuthSession = t.TypeOf<typeof codec>;

/** Empty values when no authorization has begun in this run. Throws when the session's store can't be read. */
export const readAuthSession = (): AuthSession => {
  const stored = codec.decode(getSessionStorage().get(keys.TARVELINO_AUTH));
  return isRight(stored) ? stored.right : { codeVerifier: '', nonces: [], redirectUri: '' };
};

export const writeAuthSession = (session: AuthSession): void => getSessionStorage().set(keys.TARVELINO_AUTH, session);
