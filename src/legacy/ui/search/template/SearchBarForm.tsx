/*
 * Lays out the search bar: a text field with suggestions and, in the large mode, a button.
 * `FormHoC` binds the fields to a form and supplies `change` and `handleSubmit`; the button and
 * the form wrapper both send through the latter. A tap on a suggestion takes the other way,
 * through `Autocomplete` straight to `onSearch`. The window's size decides whether field and
 * button stand side by side or one above the other.
 */
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { inputTypes, returnKeyTypes } from '../../../constants/inputTypes';
import { Button } from '../../buttons/buttons';
import { flavours } from '../../buttons/flavours';
import { type FormBinding, FormHoC } from '../../forms/wiring/FormHoC';
import { FormWrapper } from '../../forms/wiring/FormWrapper';
import { Column, Row } from '../../layout/boxes';
import { useViewSize } from '../../layout/useViewSize';
import { colors } from '../../theme/colors';
import { TranslatedHeadingSmall } from '../../typography/translatedTexts';
import { Autocomplete } from '../Autocomplete';
import type { Search, Suggestion } from '../getSuggestions';
import { LocationAutocompleteRight } from '../typeahead/CancelAction';
import { Typeahead } from '../typeahead/Typeahead';
import { TypeaheadInput } from '../typeahead/TypeaheadInput';
import { MagnifierIcon } from './MagnifierIcon';

/**
 * Spread into the input as they are; `as const` keeps the sizes literal, so that they fit its
 * props.
 */
const modes = {
  hero: { inputFontSize: 'LARGE', inputHeight: 60 },
  minimal: { inputFontSize: 'MEDIUM', inputHeight: 40 },
} as const;

const SearchBarIcon = () => (
  <Column align="center" grow={0} justify="center" shrink={0} style={styles.icon}>
    <MagnifierIcon fill={colors.blue600} size={24} />
  </Column>
);

/** Under the field on small windows, else at its right. */
const SearchBarButton = ({ disabled, onClick }: { disabled: boolean; onClick: () => unknown }) => {
  // The corners that touch the field are made square: the left ones beside it, the upper ones
  // below it.
  const { viewportIsMedium } = useViewSize();
  return (
    <Button
      disabled={disabled}
      flavour={flavours.Primary}
      justify="center"
      onClick={onClick}
      size="XSMALL"
      style={[styles.cta, viewportIsMedium ? styles.ctaAside : styles.ctaBelow]}
    >
      <TranslatedHeadingSmall align="center" color={colors.white} translationId="searchbar.generic.cta" />
    </Button>
  );
};

/**
 * The search's own settings, some looks of the input and the list, and what the bar adds to them.
 */
export type SearchBarProps = Search &
  Pick<
    ComponentProps<typeof TypeaheadInput>,
    'borderColor' | 'borderRadius' | 'disabled' | 'onBlur' | 'placeholder' | 'placeholderId'
  > &
  Pick<ComponentProps<typeof Typeahead>, 'autoFocus' | 'suggestionsLabel' | 'suggestionsLabelId'> & {
    /** Whether a large bar has a button. */
    cta?: boolean;
    /**
     * The form field that holds the text. Whoever handles the sending has to read the same one.
     */
    fieldName: string;
    /**
     * Filled in once, on mounting; an empty one is ignored.
     */
    initialValue?: string;
    /**
     * "hero" is the large bar and the default. "minimal" has no button, whatever `cta` says.
     */
    mode?: keyof typeof modes;
    /** `text` is there when it was sent, and not when a suggestion was tapped. */
    onSearch: (choice: { suggestion?: Suggestion; text?: string }) => unknown;
  };

/**
 * Props that aren't picked out here go on to `Autocomplete` untouched, `onSearch` among them,
 * which is how a tapped suggestion arrives there without a `text`.
 */
const SearchBarFields = ({
  autoFocus,
  borderColor = 'transparent',
  borderRadius = 0,
  change,
  cta = true,
  disabled = false,
  fieldName,
  form,
  handleSubmit,
  initialValue,
  mode = 'hero',
  onBlur,
  placeholder,
  placeholderId,
  suggestionsLabel,
  suggestionsLabelId,
  ...search
}: SearchBarProps & FormBinding) => {
  const { viewportIsMedium } = useViewSize();

  // An effect event sees the current props without being a dependency. The effect can thus run on
  // mounting alone, and a later `initialValue` doesn't overwrite what somebody has typed.
  const fillIn = useEffectEvent(() => {
    if (initialValue) change(fieldName, initialValue);
  });
  useEffect(() => fillIn(), []);

  // In a column the children are stretched to the full width; in a row they keep their own height
  // and start at the top.
  return (
    <FormWrapper onSubmit={handleSubmit}>
      <Row
        align={viewportIsMedium ? 'flex-start' : 'stretch'}
        disabled={disabled}
        flexDir={viewportIsMedium ? 'row' : 'column'}
        shrink={0}
      >
        <Autocomplete {...search} form={form} name={fieldName}>
          <Typeahead autoFocus={autoFocus} suggestionsLabel={suggestionsLabel} suggestionsLabelId={suggestionsLabelId}>
            <TypeaheadInput
              {...modes[mode]}
              borderColor={borderColor}
              borderRadius={borderRadius}
              disabled={disabled}
              form={form}
              Left={SearchBarIcon}
              name={fieldName}
              onBlur={onBlur}
              placeholder={placeholder}
              placeholderId={placeholderId}
              returnKeyType={returnKeyTypes.SEARCH}
              Right={LocationAutocompleteRight}
              showAction
              type={inputTypes.TEXT}
            />
          </Typeahead>
        </Autocomplete>
        {cta && mode === 'hero' && <SearchBarButton disabled={disabled} onClick={handleSubmit} />}
      </Row>
    </FormWrapper>
  );
};

/**
 * Wrapped once, outside of any render: a component made anew while rendering would be mounted
 * afresh and lose its state.
 */
export const SearchBarForm = FormHoC()(SearchBarFields);

/**
 * Stands below the components that use it, which works because they read it when they render,
 * after the module has run.
 */
const styles = StyleSheet.create({
  cta: { minHeight: 62, paddingHorizontal: 60, paddingVertical: 16 },
  ctaAside: { borderBottomLeftRadius: 0, borderTopLeftRadius: 0 },
  ctaBelow: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  icon: { paddingLeft: 16 },
});
