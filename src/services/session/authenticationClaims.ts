import { t } from '../codecs/t';
import { jwtPayload } from '../codecs/texts';
import { optional } from '../codecs/unions';
import { socialProviderCodec } from './OAuth2State';

const claims = {
  email: optional(t.string),
  /** Seconds since the epoch, as in `iat`. */
  exp: t.number,
  family_name: optional(t.string),
  given_name: optional(t.string),
  iat: t.number,
  iss: t.string,
  nonce: optional(t.string),
  social_login_provider: optional(socialProviderCodec),
  /** An account that can't log in by password, which the marketplace doesn't take for one of its own. */
  social_user_only: optional(t.boolean),
  user: optional(t.exact(t.type({ email: t.string, id: t.number, roles: t.array(t.string), uuid: t.string }))),
};

/** What an id token says of its user. Other claims are dropped; the signature isn't verified. */
export const idTokenCodec = jwtPayload(claims);

export type AuthenticationClaims = t.TypeOf<typeof idTokenCodec>;
