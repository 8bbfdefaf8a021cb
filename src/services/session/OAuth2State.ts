import { t } from '../codecs/t';
import { oneOf } from '../codecs/unions';

export const platformCodec = oneOf('android', 'ios');
export const applicationContextCodec = t.literal('native');
export const authMethodCodec = oneOf('facebook_social_login', 'google_social_login');
export const socialProviderCodec = oneOf('facebook', 'google');

export type SocialProvider = t.TypeOf<typeof socialProviderCodec>;

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

const decode = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
};

/** The record that travels through the authorization server and back, as encoded JSON. All its fields are optional. */
export const oauth2State = <Fields extends t.Props>(fields: Fields) => {
  const state = t.partial(fields);
  return new t.Type<t.TypeOf<typeof state>, string>(
    'OAuth2State',
    state.is,
    (input, context) => {
      if (typeof input !== 'string') return t.failure(input, context, 'OAuth2 `state` query param must be a string.');
      if (!input) return t.failure(input, context, 'OAuth2 `state` query param must have a value.');
      // Whoever read the query has mostly decoded it already; a second time would spoil a "%" in a value.
      return state.validate(parse(input) ?? parse(decode(input)), context);
    },
    (value) => encodeURIComponent(JSON.stringify(value ?? {})),
  );
};

/** Fields that nobody here knows are kept. */
export const oauth2StateCodec = oauth2State({
  /** One-time code that logs its user in without a page. */
  altk: t.string,
  application_context: applicationContextCodec,
  auth_method: authMethodCodec,
  error: t.string,
  /** Base64 of the path to open after the login. */
  final_redirect_uri: t.string,
  /** "0" keeps a web build from opening a session for the older web pages. */
  keep_legacy_session: t.string,
  origin: t.string,
  platform: platformCodec,
  social_login_provider: socialProviderCodec,
  /** Where the server's proxy page posts its answer to. */
  target: oneOf('iframe', 'popup', 'webview'),
});

export type OAuth2State = t.TypeOf<typeof oauth2StateCodec>;
