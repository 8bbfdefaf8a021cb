/*
 * Replaces each drawing element by a bare string, which React renders as a host element of that
 * name. The cast only satisfies the type checker: no component function runs, so props such as `d`
 * or `fill` stay readable in the rendered tree and nothing is drawn.
 */
import type { ComponentType } from 'react';
import type { Vector } from './types';

/** A plain element of that name, which keeps all its props for tests to look at. */
const element = <Props>(name: string) => name as unknown as ComponentType<Props>;

export const Svg: Vector['Svg'] = element('Svg');
export const G: Vector['G'] = element('G');
export const Path: Vector['Path'] = element('Path');
export const Rect: Vector['Rect'] = element('Rect');
export const Circle: Vector['Circle'] = element('Circle');
export const Ellipse: Vector['Ellipse'] = element('Ellipse');
export const Line: Vector['Line'] = element('Line');
export const Polygon: Vector['Polygon'] = element('Polygon');
export const Defs: Vector['Defs'] = element('Defs');
export const ClipPath: Vector['ClipPath'] = element('ClipPath');
export const Mask: Vector['Mask'] = element('Mask');
export const LinearGradient: Vector['LinearGradient'] = element('LinearGradient');
export const Stop: Vector['Stop'] = element('Stop');
