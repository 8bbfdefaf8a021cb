/*
 * Binds the shared dot loader to this kit's skin and colour names.
 */
import { type DotLoaderProps, DotLoader as SharedDotLoader } from '../shared/DotLoader';
import { dress } from './skin';
import type { KelvoraColorName } from './tokens';

export const DotLoader = dress<DotLoaderProps<KelvoraColorName>>(SharedDotLoader);
