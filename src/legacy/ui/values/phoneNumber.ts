import { FORMAT_PHONE_PATTERN } from '../forms/validation/phones';

/** A number in groups, as in "+39 333 987 6543". */
export const format = (number = ''): string =>
  number.replace(FORMAT_PHONE_PATTERN, (_match, ...groups) => groups.slice(0, 4).filter(Boolean).join(' '));
