/*
 * Checks how a query becomes a map, and how long that map stays the same object. The table and the
 * state test call `readQueryParams` directly, while the last test goes through the provider, its
 * consumer and a real history.
 */
import { act, render } from '@testing-library/react-native';
import { MemoryRouter, useHistory } from '@/services/router/router';
import { oauth2State } from '@/services/session/OAuth2State';
import { QueryParamsConsumer, QueryParamsProvider } from './QueryParamsProvider';
import { type QueryParams, readQueryParams } from './queryParamsMapper';

// Two kinds of bad value differ here. One that the decoder refuses empties the whole result, so
// "qqVisible=2" takes `requestId` with it; a coordinate that no number begins loses only its own
// key, so "longitude=abc" leaves the latitude.
test.each<[string, unknown]>([
  ['?qqVisible=1&foo=bar', { qqVisible: '1', foo: 'bar' }],
  ['?qqVisible=2&requestId=5', {}],
  ['?hireFlow', {}],
  ['?search', { search: '1' }],
  ['?settingsNotificationsMarketing=FALSE', { settingsNotificationsMarketing: false }],
  ['?settingsNotificationsMarketing=true', {}],
  ['?latitude=45.1&longitude=abc', { latitude: 45.1 }],
  ['?latitude=12abc&longitude=-0.5', { latitude: 12, longitude: -0.5 }],
  ['?selectedMerchantsUuids=a,,b', { selectedMerchantsUuids: ['a', '', 'b'] }],
  ['?selectedMerchantsUuids=&a=1', { a: '1' }],
  ['?settingsNotificationsRequestsEmail=WEEKLY', { settingsNotificationsRequestsEmail: 'WEEKLY' }],
  ['?settingsNotificationsMessagesEmail=WEEKLY', {}],
  ['?state=&a=1', {}],
  ['?state=%7Bnot&a=1', {}],
  ['?state=%257B%2522altk%2522%253A1%257D&a=1', {}],
])('%s', (search, params) => expect(readQueryParams(search).toJS()).toEqual(params));

test('the state comes back as it was sent, encoded once or twice', () => {
  // The "%" matters: once the JSON is decoded, decoding it again would meet a malformed escape.
  const state = { altk: 'x', other: '100%' };
  const encoded = oauth2State({}).encode(state);
  expect(readQueryParams(`?state=${encoded}`).get('state')).toEqual(state);
  expect(readQueryParams(`?state=${encodeURIComponent(encoded)}`).get('state')).toEqual(state);
});

test('the map stays the same until the path or the query changes', async () => {
  const seen: QueryParams[] = [];
  const see = (params: QueryParams) => {
    // A consumer may be called again with the same map, so this counts distinct maps by identity,
    // not renders.
    if (seen.at(-1) !== params) seen.push(params);
    return null;
  };
  const found: { history?: ReturnType<typeof useHistory> } = {};
  await render(
    <MemoryRouter initialEntries={['/a?x=1']}>
      <QueryParamsProvider>
        <QueryParamsConsumer>{see}</QueryParamsConsumer>
        <Keep found={found} />
      </QueryParamsProvider>
    </MemoryRouter>,
  );
  // Only the fragment changes, which is not among the provider's memo dependencies, so no second
  // map is made.
  await act(() => found.history?.push('/a?x=1#top'));
  expect(seen).toHaveLength(1);
  await act(() => found.history?.push('/a?x=2'));
  expect(seen.map((params) => params.get('x'))).toEqual(['1', '2']);
});

/**
 * May be declared below the test that uses it, because the test's body runs only after the module
 * has been evaluated.
 */
const Keep = ({ found }: { found: { history?: ReturnType<typeof useHistory> } }) => {
  found.history = useHistory();
  return null;
};
