import type { ComponentType, PropsWithChildren } from 'react';

export type ActionSheetOptions = { title?: string; labels: readonly string[]; cancelIndex: number };

/** A list of choices that slides up from the bottom. */
export type ActionSheet = {
  Provider: ComponentType<PropsWithChildren>;
  /** The position of the chosen label; that of `cancelIndex` when the user leaves. */
  useShow(): (options: ActionSheetOptions) => Promise<number>;
};
