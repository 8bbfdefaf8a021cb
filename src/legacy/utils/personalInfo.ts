/*
 * Reads a person's names and e-mail from a record, trimmed, with an empty text for a value that is
 * absent or not text.
 */
import type { ReadableRecord } from '../types/ReadableRecord';
import { trim } from './text';

/** Under the names of the form's fields. */
export const getMyFullNameInfo = (me: ReadableRecord) => ({
  name: trim(me.get('name')),
  surname: trim(me.get('surname')),
});

export const getMyPersonalInfo = (me: ReadableRecord) => ({ ...getMyFullNameInfo(me), email: trim(me.get('email')) });
