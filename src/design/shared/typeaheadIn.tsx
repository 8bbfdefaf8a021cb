/*
 * Turns a field component into one with suggestions, in a layout chosen by the window's width.
 * From `dropdownFrom` up, a menu hangs under the field while it has the focus; below that,
 * focusing the field opens a page with an input of its own. Both layouts share one
 * `useSuggestions` state: typed text goes through `type` to the caller's `onChange` and returns as
 * `value`, and a picked suggestion goes through `choose`.
 */
import { type ComponentRef, type ComponentType, type ReactNode, type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Message } from '@/services/localization/translate';
import { useComposedRefs } from '@/services/view-helpers/composeRefs';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import type { BaseTextInputProps, TextInputHandle } from './BaseTextInput';
import { cardStyleOf, type Labelled, OptionsMenu } from './OptionsMenu';
import { skippedByTab } from './platformStyles';
import type { Skin } from './skin';
import { Text } from './Text';
import { TypeaheadPage } from './TypeaheadPage';
import { type SuggestionsProps, useSuggestions } from './useSuggestions';

type Kit<ColorName extends string> = {
  skin: Skin<ColorName>;
  useTranslate: () => (message: Message) => string;
  /** Narrower windows show a page of its own for the search. */
  dropdownFrom: number;
};

/** What is handed to every field, however it looks. */
type Written = Pick<
  BaseTextInputProps<string>,
  | 'autoCapitalize'
  | 'autoComplete'
  | 'label'
  | 'maxLength'
  | 'name'
  | 'onBlur'
  | 'onFocus'
  | 'onKeyDown'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'returnKeyType'
  | 'textAlign'
  | 'type'
>;

export type TypeaheadProps<Suggestion extends Labelled> = SuggestionsProps<Suggestion> &
  Written & {
    /** Above the suggestions. */
    suggestionsIntroText?: string;
    /** Shown while the text is blank, in place of suggestions. It gets an operation that leaves the field. */
    renderEmptySearchCustomContent?: (blurTypeahead: () => void) => ReactNode;
    inputRef?: Ref<TextInputHandle>;
  };

/** What a component has to take to become a typeahead. It draws the extension right under its frame. */
type FieldProps = Written & {
  value?: string;
  onChange?: (text: string) => void;
  ref?: Ref<TextInputHandle>;
  /**
   * A parameter of type never accepts fields whose extension takes an argument of whatever shape.
   */
  renderExtension?: (field: never) => ReactNode;
  showClearIcon?: boolean;
};

/** Makes a kit's `withTypeahead`, which turns a field into one with suggestions. */
export const typeaheadIn =
  <ColorName extends string>({ skin, useTranslate, dropdownFrom }: Kit<ColorName>) =>
  <Props extends FieldProps>(Field: ComponentType<Props>) =>
    function Typeahead<Suggestion extends Labelled>({
      getSuggestions,
      onSuggestion,
      suggestionsIntroText,
      renderEmptySearchCustomContent,
      inputRef,
      ...field
    }: TypeaheadProps<Suggestion> & Omit<Props, keyof TypeaheadProps<Suggestion> | keyof FieldProps>) {
      const { value, onChange, onFocus, onBlur, onKeyDown, onSubmitEditing } = field;
      const { suggestions, loading, enter, type, choose } = useSuggestions({
        value,
        onChange,
        getSuggestions,
        onSuggestion,
      });
      const translate = useTranslate();
      const { windowWidth } = useViewportDimensions();
      const [isPageOpen, setPageOpen] = useState(false);
      const ownRef = useRef<TextInputHandle>(null);
      // The field's handle goes to two places: `ownRef` for leaving the field from here, and the
      // caller's `inputRef`.
      const ref = useComposedRefs(ownRef, inputRef);
      const place = useRef<ComponentRef<typeof View>>(null);
      const blur = () => ownRef.current?.blur();

      const isBlank = value.trim() === '';
      const renderContent = isBlank ? renderEmptySearchCustomContent : undefined;
      const nothingFound = isBlank ? undefined : translate({ id: 'typeahead.noSuggestionsFound', values: { value } });
      // An empty list replaces the intro with the message that nothing was found. For blank text
      // that message is undefined, so no title is left.
      const introText = suggestions?.length === 0 ? nothingFound : suggestionsIntroText;
      // Suggestions are asked for with an empty text too, but that wait is not shown.
      const results = { suggestions, introText, isLoading: loading && value !== '' };

      // Later spreads win: a layout's own props replace the caller's, even with undefined, and
      // `type` always stands in for the caller's `onChange`. Without it, `useSuggestions` would
      // not learn that somebody has typed.
      const draw = (own: FieldProps) => <Field {...({ ...field, ...own, ref, onChange: type } as unknown as Props)} />;

      // The hooks all stand above this early return, so a window that changes its width keeps
      // their order.
      if (windowWidth >= dropdownFrom) {
        const menu = () => {
          if (renderContent) return <View style={cardStyleOf(skin)}>{renderContent(blur)}</View>;
          // This happens for blank text with an empty list. The menu then gets no options at all,
          // as if there were no list.
          const isEmpty = suggestions?.length === 0 && !introText;
          return (
            <OptionsMenu
              belongsToField
              skin={skin}
              options={isEmpty ? undefined : suggestions}
              title={introText}
              loading={results.isLoading}
              onOptionSelected={(suggestion) => {
                // The dropdown is drawn only while the field is focused, so leaving the field
                // closes it.
                blur();
                choose(suggestion);
              }}
              renderOptionLabel={({ label }, text) => (
                <Text {...text} skin={skin} colorName={isBlank ? skin.roles.accent : skin.roles.text}>
                  {label}
                </Text>
              )}
            />
          );
        };
        return draw({
          showClearIcon: true,
          // This replaces the caller's `onFocus`, which is therefore called by hand. `enter`
          // forgets the last choice: after "Roma" was chosen, coming back to the field asks for
          // "Roma" again.
          onFocus: () => {
            enter();
            onFocus?.();
          },
          renderExtension: ({ focused }: { focused: boolean }) =>
            focused && <View style={styles.dropdown}>{menu()}</View>,
        });
      }
      const openPage = () => {
        // The page's input gets the caller's plain `onFocus`, so the asking has to be started
        // here.
        enter();
        blur();
        // A browser gives the focus back where it was before the page. In the field it would open the page again.
        place.current?.focus();
        setPageOpen(true);
      };
      // The field in this layout only opens the page. Its other handlers are set to undefined and
      // go to the page's input instead, or the caller would hear of a blur while the page is just
      // opening.
      return (
        <>
          {draw({ onFocus: openPage, onBlur: undefined, onKeyDown: undefined, onSubmitEditing: undefined })}
          <View ref={place} {...skippedByTab} style={styles.place} />
          {isPageOpen && (
            <TypeaheadPage
              {...results}
              skin={skin}
              input={{
                ...pageInputOf(field),
                value,
                onChange: type,
                onFocus,
                onBlur,
                onKeyDown,
                onSubmitEditing,
              }}
              renderContent={renderContent}
              onChoose={(suggestion) => {
                // The page closes by this state alone, as its input's focus plays no part in
                // showing it.
                setPageOpen(false);
                choose(suggestion);
              }}
              onClose={() => setPageOpen(false)}
            />
          )}
        </>
      );
    };

/**
 * Picks by name what the page's input takes over, so props for the look of a particular field stay
 * behind. The field remains mounted beside the page, and the suffix keeps their names apart:
 * "city" becomes "city-fullScreen", while a missing name stays missing.
 */
const pageInputOf = ({
  autoCapitalize,
  autoComplete,
  label,
  maxLength,
  name,
  placeholder,
  returnKeyType,
  textAlign,
  type,
}: Written) => ({
  autoCapitalize,
  autoComplete,
  label,
  maxLength,
  name: name && `${name}-fullScreen`,
  placeholder,
  returnKeyType,
  textAlign,
  type,
});

/**
 * Both are taken out of the layout: the dropdown lies over what follows instead of pushing it
 * down, and the unseen focus target takes up no room.
 */
const styles = StyleSheet.create({
  dropdown: { position: 'absolute', top: 8, left: 0, right: 0 },
  place: { position: 'absolute', opacity: 0 },
});
