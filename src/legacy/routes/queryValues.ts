import { t } from '@/services/codecs/t';

/** What the geocoder calls the kinds of places that it finds. */
export const addressType = t.union([
  t.literal('administrative_area_level_1'),
  t.literal('administrative_area_level_2'),
  t.literal('administrative_area_level_3'),
  t.literal('country'),
  t.literal('locality'),
  t.literal('neighborhood'),
  t.literal('point_of_interest'),
  t.literal('political'),
  t.literal('postal_code'),
  t.literal('route'),
  t.literal('street_address'),
  t.literal('street_number'),
]);

/** Whether a channel of notifications is on. */
export const optionBase = t.union([t.literal('ANY'), t.literal('NEVER')]);

/** The same for channels that may also collect their messages. */
export const option = t.union([optionBase, t.literal('DAILY'), t.literal('MONTHLY'), t.literal('WEEKLY')]);

export const authenticationMethod = t.union([t.literal('facebook_social_login'), t.literal('google_social_login')]);
