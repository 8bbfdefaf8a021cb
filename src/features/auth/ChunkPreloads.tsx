import { useEffect } from 'react';
import { noop } from '@/services/primitives/noop';
import { matchPath, useLocation } from '@/services/router/router';
import { lazyPages } from './pages/lazyPages';
import { paths } from './paths';

type Page = { preload: () => Promise<unknown> };

type Plan = {
  path: string;
  /** The page that is open, in both looks: which one is drawn isn't settled yet. */
  present: readonly Page[];
  /** The page that mostly follows. */
  next?: readonly Page[];
};

const inBothLooks = (page: Readonly<Record<'classic' | 'rebranded', Page>>): Page[] => [page.classic, page.rebranded];

const plans: readonly Plan[] = [
  { path: paths.authorization, present: [lazyPages.authorization] },
  { path: paths.autologin, present: [lazyPages.autologin], next: [lazyPages.authorization] },
  {
    path: paths.forgotPassword,
    present: inBothLooks(lazyPages.forgotPassword),
    next: inBothLooks(lazyPages.forgotPasswordRequested),
  },
  { path: paths.forgotPasswordRequested, present: inBothLooks(lazyPages.forgotPasswordRequested) },
  {
    path: paths.magicLink,
    present: inBothLooks(lazyPages.magicLink),
    next: inBothLooks(lazyPages.magicLinkRequested),
  },
  { path: paths.magicLinkRequested, present: inBothLooks(lazyPages.magicLinkRequested) },
  { path: paths.resetPassword, present: inBothLooks(lazyPages.resetPassword), next: [lazyPages.authorization] },
];

const preloadAll = (pages: readonly Page[]) => Promise.all(pages.map((page) => page.preload()));

/** Loads pages ahead, so that no loader shows between them. */
export const ChunkPreloads = () => {
  const { pathname } = useLocation();
  useEffect(() => {
    const plan = plans.find(({ path }) => matchPath(pathname, { exact: true, path }));
    if (!plan) return;
    // A page that fails to load here is asked for again when it is drawn.
    preloadAll(plan.present)
      .then(() => preloadAll(plan.next ?? []))
      .catch(noop);
  }, [pathname]);
  return null;
};
