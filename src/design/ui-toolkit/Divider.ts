/*
 * The shared divider, put through `dress` and limited to this kit's colour names.
 */
import { type DividerProps, Divider as SharedDivider } from '../shared/Divider';
import { dress } from './skin';
import type { UiToolkitColorName } from './tokens';

export const Divider = dress<DividerProps<UiToolkitColorName>>(SharedDivider);
