import { atob, btoa } from '../primitives/text';
import { t } from './t';

const isNotEmpty = (value: unknown): value is string => typeof value === 'string' && value.trim() !== '';

/** The text as it came, as long as it holds more than white space. */
export const notEmptyString = new t.Type<string>(
  'nonEmptyString',
  isNotEmpty,
  (input, context) => (isNotEmpty(input) ? t.success(input) : t.failure(input, context, 'This field cannot be empty')),
  t.identity,
);

export const separatedValues = (separator: string, name = 'SeparatedValues') =>
  new t.Type<string[], string>(
    name,
    t.array(t.string).is,
    (input, context) => {
      if (typeof input === 'string') return t.success(input.split(separator).filter(Boolean));
      // Not String(): a record without prototype, as links give them, has no text form.
      const written = typeof input === 'object' ? JSON.stringify(input) : String(input);
      return t.failure(input, context, `The value "${written}" should be a string`);
    },
    (values) => values.join(separator),
  );

/** The payload of a JSON Web Token. Its signature isn't verified. */
export const jwtPayload = <Props extends t.Props>(props: Props) => {
  const payload = t.exact(t.type(props));
  return new t.Type<t.TypeOf<typeof payload>, string>(
    'JwtPayload',
    payload.is,
    (token, context) => {
      if (typeof token !== 'string') return t.failure(token, context, 'JWT token must be a string');
      const section = token.split('.')[1];
      if (!section) return t.failure(token, context, 'Payload section is required.');
      try {
        return payload.validate(JSON.parse(atob(section)), context);
      } catch {
        return t.failure(token, context, 'Payload section is not readable.');
      }
    },
    (value) => btoa(JSON.stringify(payload.encode(value))),
  );
};
