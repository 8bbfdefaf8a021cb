import type { ComponentProps } from 'react';
import { Pressable as PlatformPressable, type Role as SpokenRole } from 'react-native';
import { pressedBySpace } from './platformStyles';

/** What a screen reader says: a text of its own, or the text that is drawn inside. */
export type Spoken = { label: string; labelledByText?: undefined } | { label?: undefined; labelledByText: true };

type PlatformProps = ComponentProps<typeof PlatformPressable>;

export type PressableProps = Omit<PlatformProps, 'role' | 'aria-label' | 'accessibilityLabel' | 'accessibilityRole'> &
  Spoken & { role?: SpokenRole };

/** A touchable without any look of its own. While `disabled` its handlers do nothing. */
export function Pressable({ label, labelledByText: _, role = 'button', ...props }: PressableProps) {
  return <PlatformPressable {...(role !== 'link' && pressedBySpace)} {...props} role={role} aria-label={label} />;
}
