/*
 * Imitates a hosted search service for two kinds of index, tags and services. A call carries
 * several searches; each index name selects a finder, the finder returns its hits from the state,
 * and the handler cuts out the wanted part. Results come back in the order of the searches.
 */
import { Hono } from 'hono';
import type { State } from '../data/types/state.ts';
import type { Area } from '../http/Area.ts';
import { integer, listOf, oneOf, optional, record, text } from '../http/readers.ts';
import { popularTags } from '../state/popularTags.ts';
import { searchByName } from '../state/searchByName.ts';

/** The search service that the app asks for tags and trades, in the words of its official client. */
export const hostedSearch: Area = new Hono();

const readSearches = record({
  requests: listOf(
    record({
      indexName: text,
      query: text,
      filters: optional(oneOf('status: true')),
      length: integer,
      offset: integer,
    }),
  ),
});

/**
 * Derived from the reader, so a field added there reaches the finders without a second
 * declaration.
 */
type Search = ReturnType<typeof readSearches>['requests'][number];

/**
 * All tags are searched by name, since inactive ones are left out only if the query sends the
 * filter.
 */
const findTags = (state: State, { query, filters }: Search) => {
  const found = query.trim() === '' ? popularTags(state) : searchByName(state.tags, query);
  return found
    .filter(({ active }) => active || filters === undefined)
    .map(({ id, name, uuid }) => ({ objectID: uuid, id, name, uuid }));
};

/** Whoever types a single trade finds the group that it belongs to. */
const findServiceGroups = ({ serviceGroups, services }: State, { query }: Search) => {
  // Groups that match by name come first, then those reached through a service. The set keeps a
  // group found both ways from appearing twice.
  const groupIds = searchByName(services, query).map(({ groupId }) => groupId);
  const found = new Set([
    ...searchByName(serviceGroups, query),
    ...groupIds.flatMap((groupId) => serviceGroups.filter(({ id }) => id === groupId)),
  ]);
  // A group without any service is left out, even if its own name matches.
  return [...found]
    .filter(({ id }) => services.some(({ groupId }) => groupId === id))
    .map(({ id, name, uuid }) => ({ objectID: uuid, id, name }));
};

const findersByType = { tags: findTags, services: findServiceGroups };

function findIn(indexName: string) {
  // `qv_staging_tags_it` gives "tags"; another environment, kind or country gives undefined, which
  // becomes a 404. The comparison below narrows the text to a key of the table.
  const type = /^qv_(?:development|production|staging)_(tags|services)_(?:at|ch|de|es|fr|it)$/.exec(indexName)?.[1];
  return type === 'tags' || type === 'services' ? findersByType[type] : undefined;
}

// Other statuses than these make the client give the host up.
hostedSearch.post('/search/1/indexes/*/queries', async (call) => {
  const fail = (status: 400 | 403 | 404, message: string) => call.json({ message, status }, status);
  // The credentials may come in the query or as headers. They only have to be non-empty; their
  // values are not compared with anything.
  const isNamed = (name: string) => Boolean(call.req.query(name) ?? call.req.header(name));
  if (!isNamed('x-algolia-application-id') || !isNamed('x-algolia-api-key')) {
    return fail(403, 'Invalid Application-ID or API key');
  }

  let searches: Search[];
  try {
    // The client announces its JSON as plain text, which spares a browser the preflight.
    searches = readSearches(JSON.parse(await call.req.text()), '').requests;
  } catch (error) {
    // Text that is not JSON and JSON that the reader refuses both end here, with the same status.
    return fail(400, String(error));
  }
  const results = [];
  for (const search of searches) {
    const { indexName: index, query, offset, length } = search;
    const find = findIn(index);
    // One unknown index fails the whole call, and the results gathered so far are dropped.
    if (find === undefined) return fail(404, `Index ${index} does not exist`);
    if (query === 'fail') return fail(400, 'The text asks for a failure');
    const hits = find(call.var.state, search);
    // nbHits counts before the cut: 12 hits with offset 10 and length 5 return 2 hits and an
    // nbHits of 12.
    results.push({ hits: hits.slice(offset, offset + length), index, query, nbHits: hits.length, offset, length });
  }
  return call.json({ results });
});
