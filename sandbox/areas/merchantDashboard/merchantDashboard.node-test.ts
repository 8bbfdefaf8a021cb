/*
 * Exercises the merchant inbox over HTTP against one sandbox on a free port, logged in as marco.
 * `ask` posts a single GraphQL document, and `readInbox` follows the cursors until the last page.
 * The state is shared and not reset between the tests, so their order matters: the row counts are
 * checked before a later test archives a quote and writes a message.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Sandbox, startSandbox } from '../../server.ts';
import { logIn } from '../../testing/logIn.ts';

let sandbox: Sandbox;
let token: string;
before(async () => {
  sandbox = await startSandbox({ port: 0, webOrigins: [] });
  token = await logIn(sandbox.origin, 'marco');
});
after(() => sandbox.stop());

/**
 * Refusals come with status 200 as well, so the tests judge by `data` and `errors` in the body.
 * The default for `bearer` is taken at each call, when `before` has already set the token.
 */
async function ask(query: string, variables?: object, bearer = token) {
  const answer = await fetch(`${sandbox.origin}/api/merchant-dashboard-api`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${bearer}` },
    body: JSON.stringify({ query, variables }),
  });
  assert.equal(answer.status, 200);
  return answer.json();
}

const inboxQuery = `query InboxQuery($filter: MerchantInboxFilter!, $after: String, $first: Int) {
  merchantInbox(filter: $filter, after: $after, first: $first) {
    edges {
      node {
        consumer { firstName lastName uuid __typename }
        contactType declinedAt lastRelevantChangeAt
        location { name __typename }
        phone { number masked __typename }
        quote {
          archivedAt billingReason consumerHasReplied interestStatus merchantHasReplied
          messagePreview { author { firstName lastName uuid } seenAt text uuid __typename }
          type uuid __typename
        }
        seenAt
        tag { name uuid __typename }
        when { date type __typename }
        uuid __typename
      }
    }
    pageInfo { endCursor hasNextPage }
  }
}`;

type Node = { uuid: string; __typename: string; quote: { uuid: string } | null; when: { date: string; type: string } };

/** All pages of one filter. */
async function readInbox(filter: string): Promise<Node[]> {
  const nodes: Node[] = [];
  // Within this function the name hides the `after` hook imported above.
  let after: string | null = null;
  do {
    // Pages of ten are smaller than the 22 active rows, so that filter needs three rounds: 10, 10
    // and 2.
    const { data } = await ask(inboxQuery, { filter, after, first: 10 });
    nodes.push(...data.merchantInbox.edges.map(({ node }: { node: Node }) => node));
    after = data.merchantInbox.pageInfo.hasNextPage ? data.merchantInbox.pageInfo.endCursor : null;
  } while (after !== null);
  return nodes;
}

test('the inbox comes page by page, each row once', async () => {
  const active = await readInbox('ACTIVE');
  const archived = await readInbox('ARCHIVED');
  assert.deepEqual([active.length, archived.length], [22, 3]);
  // 22 and 3 rows with 25 different uuids: no row comes twice, neither on two pages nor under both
  // filters.
  assert.equal(new Set([...active, ...archived].map(({ uuid }) => uuid)).size, 25);
  assert.ok(active.every(({ __typename }) => __typename === 'MerchantRequest'));
  // Only the `WITHIN_` types must carry a date; any other type passes with or without one.
  assert.ok(active.every(({ when }) => !when.type.startsWith('WITHIN_') || when.date !== null));
  assert.ok((await readInbox('CONVERSATIONS')).every(({ quote }) => quote !== null));
  assert.ok((await readInbox('GENERIC_REQUESTS_WITHOUT_QUOTE')).every(({ quote }) => quote === null));
});

test('a conversation leaves the archive when the merchant writes again', async () => {
  const [conversation] = await readInbox('CONVERSATIONS');
  const uuid = conversation?.quote?.uuid;
  // Reads the archive afresh at each call, so it can be asked both before and after the message.
  const isArchived = async () => (await readInbox('ARCHIVED')).some(({ quote }) => quote?.uuid === uuid);
  const { data } = await ask(
    'mutation($uuid: String!) { archiveMerchantQuote(uuid: $uuid) { quoteUuid requestUuid } }',
    {
      uuid,
    },
  );
  assert.deepEqual(data.archiveMerchantQuote, { quoteUuid: uuid, requestUuid: conversation?.uuid });
  assert.ok(await isArchived());
  // The message goes through the REST route, yet the GraphQL inbox has to show its effect.
  await fetch(`${sandbox.origin}/api/v1/quotes/${uuid}/messages`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    body: JSON.stringify({ attachments: [], body: 'Mi faccia sapere', sender: 4 }),
  });
  assert.ok(!(await isArchived()));
});

test('a search names the words that it found', async () => {
  const search = `query InboxSearchQuery($term: String!) {
    merchantInboxSearch(term: $term) { edges { node { consumer { firstName } } } searchTerms }
  }`;
  const { data } = await ask(search, { term: 'leone IDRAULICO' });
  // The terms come back as they were typed, capitals included.
  assert.deepEqual(data.merchantInboxSearch, {
    edges: [{ node: { consumer: { firstName: 'Valentina' } } }],
    searchTerms: ['leone', 'IDRAULICO'],
  });
  // The error arises while the document runs, and the field is non-null, so the null climbs up to
  // `data` itself. The answers in the next test have no `data` key at all.
  assert.equal((await ask(search, { term: 'fail' })).data, null);
});

test('a wrong document, a missing variable and a bad token are answered with errors alone', async () => {
  // The first two stop inside `graphql` before anything runs: an unknown field, then a missing
  // `$filter`. The last two are refused for their caller while the route builds the root object.
  for (const answer of [
    await ask('{ merchantInboxCounters { conversation } }'),
    await ask(inboxQuery, { first: 10 }),
    await ask('{ merchantInboxCounters { conversations } }', {}, 'old'),
    await ask('{ merchantInboxCounters { conversations } }', {}, await logIn(sandbox.origin, 'carla')),
  ]) {
    assert.deepEqual(Object.keys(answer), ['errors']);
  }
});
