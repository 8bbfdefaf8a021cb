import { Map as ImmutableMap } from 'immutable';
import { configSelector } from '../../api/configSelectors';
import { buildUrl, type UrlParts } from '../../routes/urls';
import type { RootState } from '../RootState';

/** The addresses of the marketplace's web pages, by name. */
export const staticPagesSelector = () => (state: RootState) =>
  configSelector(state).get('staticPages') ?? ImmutableMap<string, string>();

export const pagesRouteSelector =
  () =>
  (state: RootState, { name, ...parts }: Omit<UrlParts, 'url'> & { name: string }): string =>
    buildUrl({ ...parts, url: staticPagesSelector()(state).get(name) ?? '' });

/** As which application the server knows this one. */
export const clientIdSelector = () => (state: RootState) => configSelector(state).get('clientId');
