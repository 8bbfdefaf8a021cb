import { apiBaseUrlSelector } from '../../../api/configSelectors';
import { headers } from '../../../api/headers';
import { createThunk } from '../../../model/createThunk';

/** Tells the geocoder that somebody chose one of the addresses that it found. */
export const trackAutocompleteGeocode = createThunk(
  ({ requestId }: { requestId: string }) =>
    ({ dispatch, getState }) =>
      dispatch({
        API: {
          auth: false,
          body: { requestId },
          headers: { [headers.REFERER]: apiBaseUrlSelector()(getState()) },
          route: { domain: 'geocoder', name: 'AUTOCOMPLETE_GEOCODE_TRACK' },
        },
      }),
)({ name: 'AUTOCOMPLETE_GEOCODE_TRACKED' });
