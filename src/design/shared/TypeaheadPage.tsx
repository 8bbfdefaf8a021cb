/*
 * Fills a narrow window with a text field and, beneath it, the caller's own content, a loading row
 * or a list of suggestions. The text belongs to the caller, who gets edits through
 * `input.onChange` and passes the new value back. The back button, Enter and the modal's own
 * request to close meet in `close`, which drops the keyboard first and lets an effect call
 * `onClose` a moment later. Choosing a suggestion calls `onChoose` and does not close the page by
 * itself.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseTextInput, type BaseTextInputProps, type TextInputHandle } from './BaseTextInput';
import { Divider } from './Divider';
import { ClearButton } from './FieldMarks';
import { Modal } from './Modal';
import { type Labelled, LoadingRow } from './OptionsMenu';
import { Pressable } from './Pressable';
import { SafeArea } from './SafeArea';
import { ScrollView } from './ScrollView';
import type { Skinned } from './skin';
import { useSpokenTexts } from './spokenTexts';
import { Text } from './Text';

/** Milliseconds: the keyboard comes only once the page stands, and goes before the page does. */
const focusDelay = 100;
const closeDelay = 50;

export type TypeaheadPageProps<Suggestion extends Labelled, ColorName extends string> = {
  input: BaseTextInputProps<ColorName> & { value: string; onChange: (text: string) => void };
  /**
   * Undefined draws nothing, not even the intro, while an empty list still shows the intro.
   */
  suggestions?: readonly Suggestion[];
  isLoading: boolean;
  introText?: string;
  /** In place of the results. */
  renderContent?: (blurTypeahead: () => void) => ReactNode;
  onChoose: (suggestion: Suggestion) => void;
  onClose: () => void;
};

/** A field with room for its suggestions on a narrow window: it takes all of it. */
export function TypeaheadPage<Suggestion extends Labelled, ColorName extends string>({
  skin,
  input,
  suggestions,
  isLoading,
  introText,
  renderContent,
  onChoose,
  onClose,
}: TypeaheadPageProps<Suggestion, ColorName> & Skinned<ColorName>) {
  const { colors, icons, roles } = skin;
  const spoken = useSpokenTexts();
  const field = useRef<TextInputHandle>(null);
  // Goes from false to true and never back, so a page that is to be shown again has to be mounted
  // anew.
  const [isClosing, setClosing] = useState(false);
  const blur = () => field.current?.blur();

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), focusDelay);
    return () => clearTimeout(timer);
  }, []);
  // The wait starts over if `onClose` changes its identity meanwhile, and unmounting cancels it.
  // Closing twice changes no state, so it sets no second timer.
  useEffect(() => {
    if (!isClosing) return;
    const timer = setTimeout(onClose, closeDelay);
    return () => clearTimeout(timer);
  }, [isClosing, onClose]);
  const close = () => {
    blur();
    setClosing(true);
  };

  const { Back16 } = icons;
  const results = () => {
    // Own content wins over the loading row, and that over the suggestions. It is handed `close`,
    // so calling it ends the page and doesn't merely blur the field.
    if (renderContent) return renderContent(close);
    if (isLoading) return <LoadingRow skin={skin} />;
    if (!suggestions) return null;
    // Labels serve as keys, so no two suggestions may share one. A text of mere spaces counts as
    // empty for the colour of the labels, though the clear button does show for it.
    return (
      <ScrollView>
        {introText && (
          <Text
            skin={skin}
            kind="bodyS"
            colorName={roles.secondaryText}
            style={[styles.intro, suggestions.length === 0 && styles.lonelyIntro]}
          >
            {introText}
          </Text>
        )}
        {suggestions.map((suggestion, index) => (
          <View key={suggestion.label} style={styles.row}>
            {index > 0 && <Divider skin={skin} />}
            <Pressable role="menuitem" labelledByText onPress={() => onChoose(suggestion)} style={styles.suggestion}>
              <Text skin={skin} colorName={input.value.trim() ? roles.text : roles.accent}>
                {suggestion.label}
              </Text>
            </Pressable>
          </View>
        ))}
      </ScrollView>
    );
  };

  return (
    <Modal animationType="none" onRequestClose={close}>
      <SafeArea edges={['top', 'bottom']} style={[styles.page, { backgroundColor: colors[roles.surface] }]}>
        <View style={styles.bar}>
          <Pressable label={spoken.back} onPress={close} style={styles.back}>
            <Back16 colorName={roles.text} />
          </Pressable>
          <BaseTextInput
            {...input}
            skin={skin}
            ref={field}
            onKeyDown={(event) => {
              // This handler replaces the one in the spread `input`, so it has to pass the event
              // on itself.
              if (event.nativeEvent.key === 'Enter') close();
              input.onKeyDown?.(event);
            }}
            onSubmitEditing={(text) => {
              // Enter may come both as a key and as a submission; the second `close` finds the
              // page closing already.
              close();
              input.onSubmitEditing?.(text);
            }}
            style={styles.input}
          />
          {input.value !== '' && (
            <View style={styles.clear}>
              <ClearButton
                skin={skin}
                onClear={() => {
                  // Pressing the button can take the focus from the field, so it is given back for
                  // typing on.
                  input.onChange('');
                  field.current?.focus();
                }}
              />
            </View>
          )}
        </View>
        <View onTouchStart={blur} style={styles.results}>
          {results()}
        </View>
      </SafeArea>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', padding: 4 },
  back: { padding: 16 },
  input: { flex: 1, alignSelf: 'stretch', paddingHorizontal: 4 },
  clear: { padding: 12 },
  results: { flex: 1 },
  intro: { paddingHorizontal: 16, paddingVertical: 8 },
  lonelyIntro: { paddingTop: 16 },
  row: { paddingHorizontal: 16 },
  suggestion: { paddingVertical: 16 },
});
