/*
 * Declares the routes that complete a typed address and that find the address of a place, each
 * with a POST route beside it for tracking. Both lookups decode a `requestId` along with their
 * results, and neither has a mapper.
 */
import { list, strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { addressType } from '../../routes/queryValues';
import { defineRoute } from '../defineRoute';

/**
 * Each result brings its own coordinates, and an empty list is a valid answer.
 */
export const makeGetGeocoderAutocompleteDecoder = () =>
  strict({
    requestId: t.string,
    results: list(strict({ addressType, fullAddress: t.string, latitude: t.number, longitude: t.number })),
  });

/**
 * Gives one address at the top level, without coordinates.
 */
export const makeGetGeocoderReverseDecoder = () => strict({ addressType, fullAddress: t.string, requestId: t.string });

export const geocoder = {
  AUTOCOMPLETE_GEOCODE: defineRoute('GET', 'geocoder/autocomplete', {
    makeDecoder: makeGetGeocoderAutocompleteDecoder,
  }),
  AUTOCOMPLETE_GEOCODE_TRACK: defineRoute('POST', 'geocoder/track/autocomplete'),
  REVERSE_GEOCODE: defineRoute('GET', 'geocoder/reverse', { makeDecoder: makeGetGeocoderReverseDecoder }),
  REVERSE_GEOCODE_TRACK: defineRoute('POST', 'geocoder/track/reverse'),
};
