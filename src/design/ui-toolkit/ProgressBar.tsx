/*
 * The shared progress bar with two named sizes, 4 and 8 high. A caller who names none gets 4; the
 * track's colour is fixed.
 */
import { ProgressBar as SharedBar, type ProgressBarProps as SharedProps } from '../shared/ProgressBar';
import { skin } from './skin';

const heights = { medium: 4, 'extra-large': 8 } as const;

export type ProgressBarProps = SharedProps<keyof typeof heights>;

export function ProgressBar({ size = 'medium', ...range }: ProgressBarProps) {
  return <SharedBar skin={skin} {...range} height={heights[size]} trackColorName="gray050" />;
}
