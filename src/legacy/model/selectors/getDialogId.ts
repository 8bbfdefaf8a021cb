import { merge } from '../../utils/text';

/** Names the dialog of one record; without an id it is the prefix alone. */
export const getDialogId =
  (prefix: string) =>
  (id?: string): string =>
    merge([prefix, id], '-');
