/*
 * Finds a route by domain and name and fills its pattern with parameters and query.
 */
import { encodeSegment } from '@/services/rest-api/apiUrl';
import { buildUrl } from '../routes/urls';
import type { ApiRoute } from './ApiAction';
import { apiRoutes } from './apiRoutes';
import type { AnyApiRoute } from './defineRoute';

/**
 * Widened to plain string keys, so that a lookup can miss and the check below has a case to catch.
 */
const registry: Readonly<Record<string, Readonly<Record<string, AnyApiRoute>>>> = apiRoutes;

/** The definition of a call together with the address to send it to. */
export const getApiRoute = (apiBaseUrl: string, { domain, name, params, query }: ApiRoute) => {
  const definition = registry[domain]?.[name];
  if (!definition) throw new Error(`There is no API route "${name}" in "${domain}".`);
  const url = `${apiBaseUrl}/${definition.endpoint}`;
  // `endpoint` stays the pattern; only `interpolatedEndpoint` holds the values.
  return { ...definition, interpolatedEndpoint: buildUrl({ params, query, url }, encodeSegment) };
};
