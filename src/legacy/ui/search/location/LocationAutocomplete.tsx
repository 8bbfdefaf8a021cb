/*
 * Renders an address field with suggestions and keeps the geocoder's knowledge of the text in the
 * form beside it. Typing sets the validity to "INVALID"; the end of a search or a tap on a
 * suggestion writes the place and sets it back to "VALID". That one form field is what the
 * callbacks share: the end of a search leaves a valid address alone, and leaving the field reports
 * an invalid one after a delay. A choice cancels that report and is told to the geocoder once for
 * an answer.
 */
import { Map as ImmutableMap, type List } from 'immutable';
import { type ComponentProps, useEffect, useRef } from 'react';
import { noop } from '@/services/primitives/noop';
import type { ApiPayload } from '../../../api/ApiAction';
import { localeSelector } from '../../../api/configSelectors';
import { fields } from '../../../constants/fields';
import { inputTypes, returnKeyTypes } from '../../../constants/inputTypes';
import { change } from '../../../forms/formActions';
import { getFieldValue } from '../../../forms/formSelectors';
import type { SuggestionModel } from '../../../model/entities/suggestions/SuggestionModel';
import { uuid } from '../../../model/entities/uuid';
import { useStore } from '../../../model/storeBindings';
import { lower, trim } from '../../../utils/text';
import { Column } from '../../layout/boxes';
import { Autocomplete } from '../Autocomplete';
import type { Suggestion } from '../getSuggestions';
import { LocationAutocompleteRight } from '../typeahead/CancelAction';
import { Typeahead } from '../typeahead/Typeahead';
import { TypeaheadInput } from '../typeahead/TypeaheadInput';
import { trackAutocompleteGeocode } from './trackAutocompleteGeocode';
import { trackFormFieldError } from './trackFormFieldError';

type Geocoded = ApiPayload<'geocoder', 'AUTOCOMPLETE_GEOCODE'>;

/** What `toSuggestions` makes. */
type LocationSuggestion = Suggestion & {
  /** Of the geocoder's answer that it came with. */
  requestId: string;
  addressType: string;
  latitude: number;
  longitude: number;
};

/**
 * The answer's `requestId` is copied into its suggestions, so that a choice can later be traced to
 * the answer it came from. The ids are made afresh, so the same address has another id in the next
 * answer.
 */
const toSuggestions = (payload: Geocoded) =>
  payload.get('results').map((result) =>
    ImmutableMap({
      requestId: payload.get('requestId'),
      addressType: result.get('addressType'),
      id: uuid(),
      latitude: result.get('latitude'),
      longitude: result.get('longitude'),
      name: result.get('fullAddress'),
    }),
  );

/**
 * " via PO 1" is the same as "Via Po 1".
 */
const isSameText = (text: string, other: string) => lower(trim(text)) === lower(trim(other));

/** Time for the tap on a suggestion that takes the focus away, before leaving the field counts as a mistake. */
const REPORT_DELAY = 350;

type Props = Pick<
  ComponentProps<typeof TypeaheadInput>,
  'borderColor' | 'borderSize' | 'form' | 'inputFontSize' | 'Left' | 'name' | 'placeholderId' | 'validate'
> & {
  /** The kinds of place that will do; without any, all of them. */
  addressFilters?: readonly string[];
  noValueLabelId?: string;
  onStartTyping?: () => void;
  /** It is settled now whether the text is an address. */
  onEndSearch?: () => void;
  onSearch?: (choice: { suggestion: LocationSuggestion }) => unknown;
  suggestionsLabelId: string;
};

/**
 * An address. What the geocoder knows of it stands in four further fields of the form, which can therefore hold only one:
 * `addressType`, `lat`, `lng`, and `geocodeValidity`, which is "VALID" as long as the others belong to the text.
 */
export const LocationAutocomplete = ({
  addressFilters = [],
  form,
  name,
  noValueLabelId = 'searchbar.location.noValue',
  onEndSearch,
  onSearch,
  onStartTyping,
  suggestionsLabelId,
  ...input
}: Props) => {
  const { dispatch, getState } = useStore();
  // Answers whose choice has been told already. Kept in a ref, as it must outlast renders but
  // needn't cause any.
  const reportedRequests = useRef(new Set<string>());
  const report = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this a report could still go out for a field that is gone.
  useEffect(() => () => clearTimeout(report.current), []);

  // Looks into the store at the time of the call. The callbacks below run after pauses and
  // requests, when values from the last render could be stale.
  const read = (field: string) => getFieldValue(getState(), form, field);
  const write = (field: string, value: unknown) => dispatch(change(form, field, value));
  // Leaves the text alone: an address typed in lower case stays that way when it is matched.
  const writeLocation = ({ addressType, latitude, longitude }: LocationSuggestion) => {
    write(fields.ADDRESS_TYPE, addressType);
    write(fields.GEOCODE_VALIDITY, 'VALID');
    write(fields.LATITUDE, latitude);
    write(fields.LONGITUDE, longitude);
  };

  // Without filters the parameter is left out altogether, as spreading `false` adds nothing.
  // `['locality', 'postal_code']` becomes "locality,postal_code".
  const mapInput = (text: string) => ({
    lang: localeSelector()(getState()),
    q: text,
    ...(addressFilters.length > 0 && { 'filter[address_component]': addressFilters.join(',') }),
  });

  // Type and coordinates of the former address remain in the form; the validity alone says that
  // they no longer count.
  const startSearch = () => {
    write(fields.GEOCODE_VALIDITY, 'INVALID');
    onStartTyping?.();
  };

  // `value` is the text that was searched for. An empty answer has no match, so the address stays
  // invalid, but the caller is told of the end all the same.
  const endSearch = ({ dataset, value }: { dataset: List<SuggestionModel>; value: string }) => {
    // Every search begins with an invalid address: by now somebody has chosen one, which the answer mustn't spoil.
    if (read(fields.GEOCODE_VALIDITY) !== 'VALID') {
      const typed = dataset.find((suggestion) => isSameText(suggestion.get('name'), value));
      if (typed) writeLocation(typed.toJS() as LocationSuggestion);
    }
    onEndSearch?.();
  };

  // The pending report is dropped first, since the tap took the focus away and so may have started
  // it. The place is written before `onSearch` is called, so the caller finds the form complete.
  const choose = async (choice: { suggestion: Suggestion }) => {
    const suggestion = choice.suggestion as LocationSuggestion;
    clearTimeout(report.current);
    writeLocation(suggestion);
    const { requestId } = suggestion;
    if (!reportedRequests.current.has(requestId)) {
      // Noted before the request is sent: a second choice from the same answer isn't told again,
      // not even when the first telling failed. Such a failure is swallowed, as the choice holds
      // without it.
      reportedRequests.current.add(requestId);
      dispatch(trackAutocompleteGeocode({ requestId })).catch(noop);
    }
    await onSearch?.({ suggestion });
  };

  // A field that nobody edited may have no validity at all, which isn't "INVALID" and so isn't
  // reported. The text is read now and not when the timer fires, so the report names what was left
  // behind.
  const reportInvalidAddress = () => {
    const value = String(read(name) ?? '');
    if (value === '' || read(fields.GEOCODE_VALIDITY) !== 'INVALID') return;
    // Leaving the field again within the delay starts it anew, which makes one report and not two.
    clearTimeout(report.current);
    report.current = setTimeout(
      () => dispatch(trackFormFieldError({ error: 'missing-geographic-information', field: name, value })).catch(noop),
      REPORT_DELAY,
    );
  };

  return (
    <Column style={{ zIndex: 10 }}>
      <Autocomplete
        form={form}
        mapInput={mapInput}
        mapOutput={toSuggestions}
        name={name}
        onEndSearch={endSearch}
        onSearch={choose}
        onStartTyping={startSearch}
        routeDomain="geocoder"
        routeName="AUTOCOMPLETE_GEOCODE"
      >
        <Typeahead noValueLabelId={noValueLabelId} suggestionsLabelId={suggestionsLabelId}>
          <TypeaheadInput
            {...input}
            form={form}
            name={name}
            onBlur={reportInvalidAddress}
            returnKeyType={returnKeyTypes.SEARCH}
            Right={LocationAutocompleteRight}
            showAction
            type={inputTypes.TEXT}
          />
        </Typeahead>
      </Autocomplete>
    </Column>
  );
};
