/*
 * Turns the query of an address into an immutable map of typed values. `readQueryParams` splits
 * the query into texts, has the decoder check them together, and passes the accepted entries
 * through a chain of sanitizers. Each sanitizer takes a map and returns one, touching only its own
 * key, so their order is free.
 */
import { isRight } from '@/services/codecs/either';
import type { t } from '@/services/codecs/t';
import { List, Map, type MapOf } from '@/services/collections/immutable';
import { toFloat as toFloatOr } from '@/services/primitives/text';
import { queryParamsDecoder } from './queryParamsDecoder';
import { getQueryParams } from './urls';

type Decoded = t.TypeOf<typeof queryParamsDecoder>;

/**
 * The types after sanitizing; in `QueryParams` they replace the decoder's types for the same keys.
 */
type Sanitized = {
  latitude?: number;
  longitude?: number;
  selectedMerchantsUuids?: List<string>;
  settingsNotificationsMarketing?: boolean;
};

/** The query of a location. Parameters that nobody knows are in it too, as texts. */
export type QueryParams = MapOf<Omit<Decoded, keyof Sanitized> & Sanitized & { [other: string]: unknown }>;

type Params = Map<string, unknown>;

/** An absent text, or one that no number begins, gives the fallback. */
export const toFloat = (text = '', fallback = Number.NaN): number => toFloatOr(fallback)(text);

export const queryParamsSerializer = (decoded: Decoded): Params => Map(Object.entries(decoded));

/**
 * A missing key reads as an empty text, which the sanitizers treat like an empty value.
 */
const textOf = (params: Params, key: string): string => String(params.get(key) ?? '');

const sanitizeNumber =
  (key: string) =>
  (params: Params): Params => {
    const value = toFloat(textOf(params, key));
    // The check is for NaN, not for a falsy value, so a coordinate of 0 is kept. "12abc" gives 12.
    return Number.isNaN(value) ? params.delete(key) : params.set(key, value);
  };

export const sanitizeLatitude = sanitizeNumber('latitude');
export const sanitizeLongitude = sanitizeNumber('longitude');

export const sanitizeSelectedMerchantsUuids = (params: Params): Params => {
  const uuids = textOf(params, 'selectedMerchantsUuids');
  // Splitting an empty text would give a list with one empty entry, so the key is removed instead.
  // Gaps inside stay: "a,,b" gives three entries.
  return uuids ? params.set('selectedMerchantsUuids', List(uuids.split(','))) : params.delete('selectedMerchantsUuids');
};

/**
 * Without the `has` check, `update` would add the key as false to queries that never mentioned it.
 */
export const sanitizeSettingsNotificationsMarketing = (params: Params): Params =>
  params.has('settingsNotificationsMarketing')
    ? params.update('settingsNotificationsMarketing', (value) => value === 'TRUE')
    : params;

export const queryParamsMapper = (params: Params): QueryParams =>
  [sanitizeSelectedMerchantsUuids, sanitizeLatitude, sanitizeLongitude, sanitizeSettingsNotificationsMarketing].reduce(
    (sanitized, sanitize) => sanitize(sanitized),
    params,
  ) as unknown as QueryParams;

/**
 * Shared by refused queries and the context's default, so consumers see one identical map for
 * both.
 */
export const noQueryParams = Map() as unknown as QueryParams;

/** The parameters of an address; none when one of them is out of its type. */
export const readQueryParams = (url: string): QueryParams => {
  const decoded = queryParamsDecoder.decode(getQueryParams(url));
  return isRight(decoded) ? queryParamsMapper(queryParamsSerializer(decoded.right)) : noQueryParams;
};
