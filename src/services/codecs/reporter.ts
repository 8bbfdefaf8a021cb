import { failure } from 'io-ts/PathReporter';
import { type Either, isLeft } from './either';
import type { t } from './t';

const report = ({ context, value }: t.ValidationError): string => {
  const path = context.map(({ key }) => key).filter(Boolean);
  const place = path.length > 0 ? ` at path ${path.join('.')}` : '';
  return `Expecting ${context.at(-1)?.type.name}${place} but got ${JSON.stringify(value)} instead.`;
};

/** What went wrong while decoding, a line for each error; nothing for a success. */
export const reporter = (result: Either<t.Errors, unknown>): string | undefined =>
  isLeft(result) ? result.left.map(report).join('\n') : undefined;

/** The same with the codecs' own messages, as errors carry it. */
export const pathReporter = (errors: t.Errors): string => failure(errors).join('\n');
