import { acronym } from '../../utils/text';

/** The first two initials. Letters with accents don't count. */
export const getAcronym = (name = ''): string => acronym(name).slice(0, 2).toUpperCase();

const first = '4EA0E7';
const palette = [first, '40A889', '607A8E', 'FFA871', 'CF88A4', '7D8FCB', 'D2DB72', '8FD195'];

const positionOf = (letter: string): number => Number.parseInt(letter, 36) - 9;

/** The colour that goes with initials, without its "#". */
export const stringToHEX = (initials: string): string => {
  const sum = [...initials].reduce((total, letter) => total + positionOf(letter), 0);
  return palette[Math.round(sum / palette.length)] ?? first;
};
