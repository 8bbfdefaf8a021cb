import { type ComponentType, lazy, useState } from 'react';

/**
 * A screen whose code is loaded when it is first drawn, or earlier by its `preload`. A loaded one is drawn at once: it
 * never gives way to the loader around it.
 *
 * `lazyPreloadable(async () => ({ default: (await import('./InboxScreen')).InboxScreen }))`
 */
export const lazyPreloadable = <Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) => {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    const module = await load();
    loaded = module.default;
    return module;
  };
  const Loading = lazy(preload) as unknown as ComponentType<Props>;
  // Stands outside the component: the React compiler would lift it out of this function, away from what it reads.
  const chooseScreen = () => loaded ?? Loading;
  const LazyScreen = (props: Props) => {
    const [Screen] = useState(chooseScreen);
    return <Screen {...props} />;
  };
  return Object.assign(LazyScreen, { preload });
};
