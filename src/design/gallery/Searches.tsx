/*
 * Shows the typeahead of both kits over one fixed list of towns. Each field has its own text and
 * last suggestion, held by a shared hook, and the line below prints both results.
 */
import { useState } from 'react';
import { Flex } from '../kelvora-ui/Flex';
import { Text } from '../kelvora-ui/Text';
import { Typeahead } from '../kelvora-ui/Typeahead';
import { Typeahead as ToolkitTypeahead } from '../ui-toolkit/Typeahead';
import { Specimen } from './Specimen';

const towns = ['Roma', 'Roma Nord', 'Romano di Lombardia', 'Milano', 'Modena', 'Monza', 'Napoli', 'Novara'].map(
  (label) => ({ label }),
);

/**
 * Matches the start of the name, ignoring case and outer spaces: " rom" finds Roma, Roma Nord and
 * Romano di Lombardia. Blank input finds all eight, since each string starts with an empty one.
 */
const findTowns = async (text: string) =>
  towns.filter(({ label }) => label.toLowerCase().startsWith(text.trim().toLowerCase()));

function useSearch(name: string) {
  const [town, setTown] = useState('');
  const [found, setFound] = useState('–');
  return {
    found,
    field: {
      name,
      value: town,
      placeholder: 'Città',
      onChange: setTown,
      getSuggestions: findTowns,
      // Keeps the reason beside the label, so the printed line also tells how the suggestion came
      // about.
      onSuggestion: ({ label }: { label: string }, reason: string) => setFound(`${label} ${reason}`),
      suggestionsIntroText: 'Forse cercavi',
    },
  };
}

export function Searches() {
  const first = useSearch('town');
  const second = useSearch('toolkit-town');
  return (
    // What holds a field with a dropdown has to be drawn over what follows.
    <Flex style={{ zIndex: 1 }}>
      <Specimen title="Typeahead" column>
        <Flex style={{ width: 320, gap: 16 }}>
          <Typeahead {...first.field} label="Dove?" />
          <ToolkitTypeahead {...second.field} />
          <Text kind="bodyXS">{`${first.found}, ${second.found}`}</Text>
        </Flex>
      </Specimen>
    </Flex>
  );
}
