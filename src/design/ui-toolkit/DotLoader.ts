/*
 * The shared dot loader, put through `dress` and limited to this kit's colour names.
 */
import { type DotLoaderProps, DotLoader as SharedDotLoader } from '../shared/DotLoader';
import { dress } from './skin';
import type { UiToolkitColorName } from './tokens';

export const DotLoader = dress<DotLoaderProps<UiToolkitColorName>>(SharedDotLoader);
