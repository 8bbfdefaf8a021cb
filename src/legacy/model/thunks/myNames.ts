import { getUserFullName } from '../../utils/names';
import { shorten } from '../../utils/text';
import type { Me } from '../slices/meRecord';

export const getMyFullName = (me: Me): string => getUserFullName(me);

/** As in "Anna R." */
export const getMyShortName = (me: Me): string => `${me.get('name')} ${shorten(me.get('surname'))}`;

/** All but the first word are the surname. */
export const getNameAndSurname = (fullName: string): { name: string; surname: string } => {
  const [name = '', ...surname] = fullName.split(' ');
  return { name, surname: surname.join(' ') };
};

/** A user who signed up with a first request has no password yet. */
export const shouldMeChangePassword = (me: Me): boolean => !me.get('passwordChangedAt');
