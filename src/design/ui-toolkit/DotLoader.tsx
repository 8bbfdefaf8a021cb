/*
 * The shared dot loader in this kit's skin, light blue when the caller names no colour or passes
 * undefined.
 */
import { type DotLoaderProps, DotLoader as SharedDotLoader } from '../shared/DotLoader';
import { skin } from './skin';
import type { UiToolkitColorName } from './tokens';

export function DotLoader({ colorName = 'lightBlue900', size }: DotLoaderProps<UiToolkitColorName>) {
  return <SharedDotLoader skin={skin} colorName={colorName} size={size} />;
}
