import type { FileKey } from '../data/types/primitives.ts';
import type { Call } from './Area.ts';
import { errorCodes, Refusal } from './Refusal.ts';

/** Lets only files into a record that have arrived and can be opened. */
export function requireFiles(call: Call, keys: readonly FileKey[]): FileKey[] {
  const { files } = call.var.state;
  const missing = keys.find((key) => !files.some((file) => file.key === key && file.confirmed));
  if (missing !== undefined) throw new Refusal(422, `There is no file "${missing}"`, errorCodes.invalidEntity);
  return [...keys];
}
