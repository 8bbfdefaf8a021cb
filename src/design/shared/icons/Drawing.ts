/** A path: its data alone when it is filled by the even-odd rule. */
export type DrawnPath =
  string | { readonly d: string; readonly fillRule?: 'nonzero'; readonly stroke?: 'mitred' | 'square' };

/** A canvas of several paths, which may be measured in other units than pixels. */
export type Canvas = { readonly viewBox?: number; readonly paths: readonly DrawnPath[] };

/** What an icon draws. */
export type Drawing = DrawnPath | Canvas;

/** Keeps the names as a type without the drawings themselves, which are long. */
export const nameDrawings = <Name extends string>(drawings: Readonly<Record<Name, Drawing>>) => drawings;
