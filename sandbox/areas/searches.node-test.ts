/*
 * Checks the sandbox's search service and geocoder from outside, the first with the real Algolia
 * client and the second with plain calls. Using the real client shows that paths, headers and
 * answers are close enough to the service for the app's own library to work. Both tests read one
 * sandbox and change nothing in it, so their order doesn't matter.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { liteClient } from 'algoliasearch/lite';
import { type Sandbox, startSandbox } from '../server.ts';
import { sendCall } from '../testing/sendCall.ts';

let sandbox: Sandbox;
before(async () => {
  sandbox = await startSandbox({ port: 0, webOrigins: [] });
});
after(() => sandbox.stop());

async function search(indexName: string, query: string, filters?: string) {
  const { settings } = sandbox;
  const { host, pathname } = new URL(settings.SEARCH_BASE_URL);
  const client = liteClient(settings.ALGOLIA_APP_ID, settings.ALGOLIA_API_KEY, {
    hosts: [{ url: `${host}${pathname}`, protocol: 'http', accept: 'readWrite' }],
  });
  const { results } = await client.searchForHits<{ name: string }>({
    requests: [{ indexName, query, filters, length: 5, offset: 0 }],
  });
  return results[0]?.hits.map(({ name }) => name);
}

test('the official client of the search service finds tags and groups of trades', async () => {
  const tags = (query: string) => search('qv_staging_tags_it', query, 'status: true');
  assert.deepEqual(await tags('idraulico'), ['Idraulico']);
  assert.deepEqual(await tags(''), ['Psicologo', 'Pulizie', 'Personal trainer', 'Caldaia', 'Lezioni di inglese']);
  assert.deepEqual(await search('qv_staging_services_it', 'idraulico'), ['Impianti']);
  assert.deepEqual(await search('qv_staging_services_it', 'Lavori in casa'), ['Lavori in casa']);
  // The client tries other hosts after network or server errors, but passes a 4xx on at once,
  // which is why the status can be checked here.
  await assert.rejects(tags('fail'), { status: 400 });
  await assert.rejects(search('qv_staging_other_it', ''), { status: 404 });
});

test('the geocoder finds an address by its words and gives it back by its whole text', async () => {
  const ask = async (text: string, filter?: string) => {
    const query = new URLSearchParams({
      lang: 'it-IT',
      q: text,
      ...(filter && { 'filter[address_component]': filter }),
    });
    const { json } = await sendCall(sandbox.origin, `GET /api/v1/geocoder/autocomplete?${query}`);
    return json.results.map(({ fullAddress }: { fullAddress: string }) => fullAddress);
  };
  const [address = '', ...others] = await ask('torino 12 milano');
  assert.equal(address, 'Via Torino 12, 20123 Milano MI, Italia');
  assert.deepEqual(others, []);
  // The text of a suggestion must lead back to that one suggestion, as when a form sends the
  // chosen address again.
  assert.deepEqual(await ask(address), [address]);
  assert.deepEqual(await ask('Monza', 'locality'), ['Monza MB, Italia']);
  assert.deepEqual([await ask('zzz'), await ask(' ')], [[], []]);
});
