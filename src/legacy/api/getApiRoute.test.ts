/*
 * Checks how parameters and query end up in the address while `endpoint` keeps its pattern.
 */
import { getApiRoute } from './getApiRoute';

const origin = 'https://api.example';

// An undefined value vanishes, a list repeats its key with `[]`, and a record is written as
// encoded JSON.
it.each([
  ['a path and its query', { page: 2, sort: undefined }, '?page=2'],
  ['lists', { tags: ['a b', 'c'] }, '?tags[]=a%20b&tags[]=c'],
  ['records', { filter: { active: true }, 'page[limit]': 5 }, '?filter=%7B%22active%22%3Atrue%7D&page[limit]=5'],
])('writes %s', (_, query, written) => {
  const route = getApiRoute(origin, { domain: 'merchants', name: 'GET', params: { merchantUuid: 'm/1' }, query });
  expect(route.endpoint).toBe('api/v1/aggregate/public/merchants/:merchantUuid');
  expect(route.interpolatedEndpoint).toBe(`${origin}/api/v1/aggregate/public/merchants/m%2F1${written}`);
});
