/*
 * Dresses the shared progress bar with this kit's skin, its track colour and a height looked up by
 * size.
 */
import { ProgressBar as SharedBar, type ProgressBarProps as SharedProps } from '../shared/ProgressBar';
import { skin } from './skin';

const heights = { medium: 4 } as const;

export type ProgressBarProps = SharedProps<keyof typeof heights> & { kind?: 'blue' };

/**
 * Kind is taken out here so that it is not passed on.
 */
export function ProgressBar({ size = 'medium', kind: _kind, ...range }: ProgressBarProps) {
  return <SharedBar skin={skin} {...range} height={heights[size]} trackColorName="primaryBlue100" />;
}
