import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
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
export function ScrollLayout({ avoidScroll = false, extraScrollHeight = 0, keyboardAware = true, ...props }: Props) {
  return keyboardAware ? (
    <KeyboardAwareScrollView {...props} keyboardMargin={32 + extraScrollHeight} scrollEnabled={!avoidScroll} />
  ) : (
    <ScrollView keyboardShouldPersistTaps="handled" {...props} scrollEnabled={!avoidScroll} />
  );
}
