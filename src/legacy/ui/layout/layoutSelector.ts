import type { MapOf } from '@/services/collections/immutable';
import type { RootState } from '../../model/RootState';
import type { Keyboard, Sizes, WindowSize } from '../../model/slices/layout';

type Values = Sizes & { keyboard: MapOf<Keyboard>; windowSize: WindowSize };

/** Reads one value of the window, the screen or the keyboard: `useSelector(layoutSelector('windowWidth'))`. */
export const layoutSelector =
  <Name extends keyof Values>(name: Name) =>
  (state: RootState): Values[Name] =>
    state.get('ui').get('layout').get(name);
