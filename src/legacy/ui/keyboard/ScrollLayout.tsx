import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { KeyboardAwareHoC } from './KeyboardAwareHoC';

type Props = ComponentProps<typeof ScrollView> & {
  /** Holds the content still, for where something around it scrolls. */
  avoidScroll?: boolean;
  /** More room between a field and the keyboard than the usual 32 pixels. */
  extraScrollHeight?: number;
  /** Whether the field that is written in stays in sight. */
  keyboardAware?: boolean;
};

const KeyboardAwareScrollView = KeyboardAwareHoC()(ScrollView);

/** What the older screens and dialogs scroll their content in. Its reference scrolls to a place or to the end. */
export function ScrollLayout({
  avoidScroll = false,
  contentContainerStyle,
  extraScrollHeight = 0,
  keyboardAware = true,
  ...props
}: Props) {
  const shared = {
    ...props,
    contentContainerStyle: [styles.content, contentContainerStyle],
    scrollEnabled: !avoidScroll,
  };
  return keyboardAware ? (
    <KeyboardAwareScrollView {...shared} keyboardMargin={32 + extraScrollHeight} />
  ) : (
    <ScrollView keyboardShouldPersistTaps="handled" {...shared} />
  );
}

// Content that is too short for the view may still fill it.
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
