import type { ComponentType } from 'react';
import { lazyPreloadable } from '@/services/view-helpers/lazyPreloadable';
import type { accountPages } from './accountPages';

type Pages = typeof accountPages;

// One import for all: what several of them share would otherwise be loaded with the app's first page.
const lazyPage = (choose: (pages: Pages) => ComponentType) =>
  lazyPreloadable(async () => ({ default: choose((await import('./accountPages')).accountPages) }));

const inBothLooks = (name: keyof Pages['classic']) => ({
  classic: lazyPage(({ classic }) => classic[name]),
  rebranded: lazyPage(({ rebranded }) => rebranded[name]),
});

/** The pages whose code is loaded when needed. Most are drawn in two looks, each a page of its own. */
export const lazyPages = {
  authorization: lazyPage(({ authorization }) => authorization),
  autologin: lazyPage(({ autologin }) => autologin),
  forgotPassword: inBothLooks('forgotPassword'),
  forgotPasswordRequested: inBothLooks('forgotPasswordRequested'),
  magicLink: inBothLooks('magicLink'),
  magicLinkRequested: inBothLooks('magicLinkRequested'),
  resetPassword: inBothLooks('resetPassword'),
};
