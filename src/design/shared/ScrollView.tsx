import type { ComponentProps } from 'react';
import { ScrollView as PlatformScrollView } from 'react-native';

export type ScrollViewProps = ComponentProps<typeof PlatformScrollView>;

/** Shows no indicators, and what it holds can be pressed while the keyboard is open. */
export function ScrollView(props: ScrollViewProps) {
  return (
    <PlatformScrollView
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      {...props}
    />
  );
}
