import type { ComponentType } from 'react';
import type { NavigationOptions } from '@/legacy/shell/withNavigation';

/** A row of a list of routes. The first row that matches a path shows its screen. */
export type RouteEntry = {
  /** Between the paths of one row its screen stays. */
  path: string | readonly string[];
  /** Otherwise the row also serves everything below its path. */
  exact?: boolean;
  component: ComponentType;
  /** What the top bar of a stack of screens shows. */
  navigation?: Pick<NavigationOptions, 'backgroundColor' | 'border' | 'Center' | 'Left' | 'Right' | 'title' | 'topbar'>;
};
