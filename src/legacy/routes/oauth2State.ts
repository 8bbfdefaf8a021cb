import { t } from '@/services/codecs/t';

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
    return text;
  }
};

/** The record that travels through the authorization server and back, as encoded JSON. All its fields are optional. */
export const oauth2State = <Fields extends t.Props>(fields: Fields) => {
  const state = t.partial(fields);
  type State = t.TypeOf<typeof state>;
  return new t.Type<State, string>(
    'OAuth2State',
    state.is,
    (input, context) => {
      if (typeof input !== 'string') return t.failure(input, context, 'OAuth2 `state` query param must be a string.');
      if (input === '') return t.failure(input, context, 'OAuth2 `state` query param must have a value.');
      // Whoever read the query has mostly decoded it already; a second time would spoil a "%" in a value.
      return state.validate(parse(input) ?? parse(decode(input)), context);
    },
    (value) => encodeURIComponent(JSON.stringify(value ?? {})),
  );
};
