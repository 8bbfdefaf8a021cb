import type { ReactNode } from 'react';
import { getPluralCategory } from './getPluralCategory';

type Props = {
  value: number | string;
  one?: ReactNode;
  other: ReactNode;
  /** For languages that have a form of their own for 0; Italian is none. */
  zero?: ReactNode;
};

export const FormattedPlural = ({ value, one, other }: Props) =>
  getPluralCategory(value) === 'one' ? (one ?? other) : other;
