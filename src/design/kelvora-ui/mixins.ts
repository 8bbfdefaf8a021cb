/*
 * Fixes this design's colours as the last argument of the shared border helpers, so callers give
 * only colour names; the padding and text helpers pass through unchanged.
 */
import {
  type BorderProps,
  type Responsive,
  borderDeclaration as sharedDeclaration,
  borderMixin as sharedMixin,
} from '../shared/mixins';
import { colors, type KelvoraColorName } from './tokens';

export { paddingDeclaration, paddingMixin, textDeclaration, textMixin } from '../shared/mixins';

type Border = BorderProps<KelvoraColorName>;

/**
 * `Name` ties the value's type to the chosen property.
 */
export const borderDeclaration = <Name extends keyof Border>(name: Name, value: Border[Name]) =>
  sharedDeclaration(name, value, colors);

export const borderMixin = (props: Responsive<Border>, windowWidth: number) => sharedMixin(props, windowWidth, colors);
