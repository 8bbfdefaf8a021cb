/*
 * Sorts a width into size classes. The plain tests set a lower bound alone, so a wide window can
 * pass several of them.
 */
import { breakpoints } from '@/services/view-helpers/breakpoints';

/** The size classes of a window, by its width. */

export const isSmall = (width: number): boolean => width >= breakpoints.small;
export const isMedium = (width: number): boolean => width >= breakpoints.medium;
export const isLarge = (width: number): boolean => width >= breakpoints.large;
/**
 * The next breakpoint itself is excluded here: a width equal to `breakpoints.medium` is medium.
 */
export const isSmallOnly = (width: number): boolean => isSmall(width) && !isMedium(width);
export const isMediumOnly = (width: number): boolean => isMedium(width) && !isLarge(width);
