import type { ComponentType } from 'react';

/** The platform's own way to choose one of a few texts. */
export type Picker = ComponentType<{
  options: readonly { label: string; value: string }[];
  value: string;
  /** A dialog also tells of a choice that was made before. */
  onChange: (value: string) => void;
  color: string;
  disabled?: boolean;
  /** Says what is being chosen. */
  label?: string;
}>;
