/*
 * Ties the drawing elements to the prop types of `react-native-svg` through type imports alone, so
 * the contract itself loads nothing at run time.
 */
import type { ComponentType, PropsWithChildren } from 'react';
import type {
  CircleProps,
  ClipPathProps,
  EllipseProps,
  GProps,
  LinearGradientProps,
  LineProps,
  MaskProps,
  PathProps,
  PolygonProps,
  RectProps,
  StopProps,
  SvgProps,
} from 'react-native-svg';

/** Elements of a vector drawing. */
export type Vector = {
  /**
   * `PropsWithChildren` marks the elements that hold others; shapes such as `Path` take just the
   * library's own props.
   */
  Svg: ComponentType<PropsWithChildren<SvgProps>>;
  G: ComponentType<PropsWithChildren<GProps>>;
  Path: ComponentType<PathProps>;
  Rect: ComponentType<RectProps>;
  Circle: ComponentType<CircleProps>;
  Ellipse: ComponentType<EllipseProps>;
  Line: ComponentType<LineProps>;
  Polygon: ComponentType<PolygonProps>;
  /**
   * Takes children and nothing else.
   */
  Defs: ComponentType<PropsWithChildren>;
  ClipPath: ComponentType<PropsWithChildren<ClipPathProps>>;
  Mask: ComponentType<PropsWithChildren<MaskProps>>;
  LinearGradient: ComponentType<PropsWithChildren<LinearGradientProps>>;
  Stop: ComponentType<StopProps>;
};
