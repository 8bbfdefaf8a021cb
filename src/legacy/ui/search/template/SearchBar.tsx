import { useRef } from 'react';
import type { FormName } from '../../../constants/forms';
import { getFieldValue } from '../../../forms/formSelectors';
import { strategyTypes } from '../../../model/selectors/strategyTypes';
import { useStore } from '../../../model/storeBindings';
import { lower } from '../../../utils/text';
import { Column } from '../../layout/boxes';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import { getSuggestions } from '../getSuggestions';
import { suggestionsSelector } from '../suggestionsSelector';
import { SearchBarForm, type SearchBarProps } from './SearchBarForm';

const selectSuggestions = suggestionsSelector();

/** Searches a route while somebody types, and hands on what is chosen or sent. */
export const SearchBar = DisplayNameHoC('Templates.SearchBar')(
  ({ formName, ...props }: SearchBarProps & { formName: FormName }) => {
    const { dispatch, getState } = useStore();
    const { fieldName, mapInput, mapOutput, onSearch, routeDomain, routeName } = props;
    /** The text that was sent, until something comes of it. */
    const sent = useRef<string>(undefined);

    const readText = () => lower(String(getFieldValue(getState(), formName, fieldName) ?? ''));

    const searchNow = async (text: string) => {
      const search = getSuggestions({ mapInput, mapOutput, routeDomain, routeName, text });
      const found = await dispatch(search).catch(() => undefined);
      return found?.first();
    };

    const submit = async () => {
      const text = readText();
      if (text === '') return;
      sent.current = text;
      const suggestion =
        selectSuggestions(getState(), strategyTypes.BY_DOMAIN, routeName).find(
          (each) => lower(each.get('name')) === text,
        ) ?? (await searchNow(text));
      // Who has chosen, typed on or left in the meantime mustn't be led elsewhere.
      if (sent.current !== text || readText() !== text) return;
      sent.current = undefined;
      await onSearch({ suggestion: suggestion?.toJS(), text });
    };

    return (
      <Column style={{ zIndex: 10 }}>
        <SearchBarForm
          {...props}
          form={formName}
          // Not waited for: a form that is being sent can't be edited, and the search may take long.
          onSubmit={() => {
            submit();
          }}
        />
      </Column>
    );
  },
);
