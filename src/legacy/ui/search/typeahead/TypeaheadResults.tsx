/*
 * Draws what hangs under a search field from props alone and keeps no state. `Content` picks one
 * outcome in a fixed order: nothing while closed, a loading line, a hint when the list is empty,
 * and the suggestions otherwise. A press on a suggestion goes up through `onItemClick`, and
 * closing the list is left to whoever passes `open`.
 */
import type { List } from 'immutable';
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text } from 'react-native';
import { keepsFocus } from '@/design/shared/platformStyles';
import { platform } from '@/device/platform';
import type { SuggestionModel } from '../../../model/entities/suggestions/SuggestionModel';
import { Space } from '../../forms/Space';
import { Column } from '../../layout/boxes';
import { colors } from '../../theme/colors';
import { ButtonWithoutFeedback } from '../../touchables/touchables';
import { TranslationHoC } from '../../typography/TranslationHoC';
import { Body, Lead } from '../../typography/texts';
import { TranslatedBody } from '../../typography/translatedTexts';

const TypeaheadText = ({ children }: PropsWithChildren) => <Column style={styles.text}>{children}</Column>;

/**
 * With nothing typed there is no query to name, so the short wording is used; otherwise the text
 * typed goes into the translation as `query`.
 */
const TypeaheadLoading = ({ value }: { value: string }) => (
  <TypeaheadText>
    {value === '' ? (
      <TranslatedBody translationId="searchbar.generic.loading.short" />
    ) : (
      <TranslatedBody translationId="searchbar.generic.loading.extended" translationValues={{ query: value }} />
    )}
  </TypeaheadText>
);

/**
 * `noValueLabelId` counts only while the field is empty. With "abc" typed, the general no-results
 * text is followed by "abc" in quotes.
 */
const TypeaheadHint = ({ noValueLabelId, value }: { noValueLabelId: string; value: string }) => (
  <TypeaheadText>
    {value === '' ? (
      <TranslatedBody translationId={noValueLabelId} />
    ) : (
      <Text>
        <TranslatedBody translationId="searchbar.generic.noResults.extended" />
        <Space />
        <Lead>{`"${value}"`}</Lead>
      </Text>
    )}
  </TypeaheadText>
);

const TypeaheadSuggestionsLabel = TranslationHoC()(({ translation }) => (
  <Column style={styles.label}>
    <Body secondary>{translation}</Body>
  </Column>
));

type Props = {
  dataset: List<SuggestionModel>;
  /** Wins over `labelId`. */
  label?: string;
  labelId?: string;
  loading: boolean;
  noValueLabelId: string;
  onItemClick: (suggestion: SuggestionModel) => unknown;
  open: boolean;
  value: string;
};

/**
 * The id of a suggestion serves as its key, so ids must be unique within one `dataset`.
 */
const TypeaheadSuggestions = ({ dataset, label, labelId, onItemClick }: Props) => (
  <Column>
    <TypeaheadSuggestionsLabel translation={label} translationId={labelId} />
    {dataset.map((suggestion) => (
      <ButtonWithoutFeedback key={suggestion.get('id')} labelledByText onClick={() => onItemClick(suggestion)}>
        <TypeaheadText>
          <Body ellipsis>{suggestion.get('name')}</Body>
        </TypeaheadText>
      </ButtonWithoutFeedback>
    ))}
  </Column>
);

const Content = (props: Props) => {
  const { dataset, loading, noValueLabelId, open, value } = props;
  // Comes before the loading check because `Typeahead` also mounts this while loading with the
  // list closed, and no loading line should show then.
  if (!open) return null;
  // Suggestions from an earlier search stay hidden while new ones load, even if `dataset` still
  // holds them.
  if (loading) return <TypeaheadLoading value={value} />;
  return dataset.isEmpty() ? (
    <TypeaheadHint noValueLabelId={noValueLabelId} value={value} />
  ) : (
    <TypeaheadSuggestions {...props} />
  );
};

/** The box under the field: suggestions, or a line that says why there are none. */
export const TypeaheadResults = (props: Props) => (
  <Column {...keepsFocus} style={styles.place}>
    <Column style={[styles.box, platform.os !== 'android' && styles.overlay]}>
      <Content {...props} />
    </Column>
  </Column>
);

const styles = StyleSheet.create({
  box: { borderColor: colors.blue100, borderWidth: 1, zIndex: 100 },
  label: { backgroundColor: colors.white, paddingHorizontal: 16, paddingTop: 16 },
  // Android passes no touches on to what lies outside of its parent, so there the box takes room of its own.
  overlay: { left: 0, position: 'absolute', right: 0 },
  place: { position: 'relative' },
  text: { backgroundColor: colors.white, padding: 16 },
});
