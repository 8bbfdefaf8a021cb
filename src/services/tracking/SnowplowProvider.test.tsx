/*
 * Draws a screen inside the provider and examines the requests that reach the fake HTTP device, so
 * hook, tracker and sending are tested together. `show` supplies a location, options and
 * overrides, `Screen` names the route and tracks a view, and `collected` unpacks what was sent.
 * The tests cover when a view is reported again, which contexts go with it, how a failure is
 * treated and what a missing provider leads to.
 */
import { render, waitFor } from '@testing-library/react-native';
import { crashService } from '@/device/crash-service/fake';
import { documentStoreFake } from '@/device/document-store/fake';
import { http, httpFake } from '@/device/http/fake';
import { right } from '@/services/codecs/either';
import { environment } from '@/services/configuration/configuration';
import { ExperimentsProvider } from '@/services/experiments/ExperimentsProvider';
import { atob } from '../primitives/text';
import { ScreenViewTracker } from './ScreenViewTracker';
import { SnowplowProvider } from './SnowplowProvider';
import { customerNavigationTracking, requestCreationTracking } from './trackingInstances';
import { useRouteContext } from './useRouteContext';

const Screen = ({ routeName }: { routeName: string }) => {
  useRouteContext(routeName);
  return <ScreenViewTracker />;
};

type ProviderProps = Parameters<typeof SnowplowProvider>[0];

const show = (routeName: string, props: Partial<ProviderProps> = {}) => (
  <SnowplowProvider
    location={{ hash: '', pathname: '/dashboard', search: '?altk=secret&page=2' }}
    options={{ appId: 'inbox', appVersion: '0.1.0', country: 'IT' }}
    {...props}
  >
    <Screen routeName={routeName} />
  </SnowplowProvider>
);

/** The events that the collector got, with what was written inside them. */
const collected = () =>
  http.send.mock.calls.map(([{ body }]) => {
    // Only the first event of a request is read, so the tests count on one event per request. Its
    // contexts are plain JSON text, while the event itself is JSON in base64.
    const { data } = JSON.parse(String(body));
    const { co, ue_px, ...fields } = data[0];
    return { ...fields, contexts: JSON.parse(co).data, event: JSON.parse(atob(ue_px)).data };
  });

/**
 * For `iglu:it.tarvelino/screen_view/jsonschema/2-1-0` the second part is `screen_view`.
 */
const nameOf = ({ schema }: { schema: string }) => schema.split('/')[1];

it('reports a screen view with its contexts, and another one once the experiments arrive', async () => {
  documentStoreFake.items['local-storage-db'] = '{"generic":{"userId":7}}';
  const { rerender } = await render(show('merchant_inbox'));
  await waitFor(() => expect(http.send).toHaveBeenCalledTimes(1));
  // Location and options are new objects with equal values, which must not cause an event. If they
  // did, the second event would lack the experiment context that is expected below.
  await rerender(show('merchant_inbox'));
  await rerender(show('', { experiments: { 'inbox-search': { group: 'variant' } } }));
  await waitFor(() => expect(http.send).toHaveBeenCalledTimes(2));

  const [first, second] = collected();
  expect(first).toMatchObject({ aid: 'inbox', cd: '24', e: 'ue', p: 'app', tna: 'qv_frontend', tv: '1.0.0', uid: 7 });
  expect(first.event).toEqual({ data: { referrer: '' }, schema: 'iglu:it.tarvelino/screen_view/jsonschema/2-1-0' });
  expect(first.contexts.map(nameOf)).toEqual(['client', 'fingerprint', 'i18n', 'route']);
  // The code in `altk` is emptied before the location is sent, while `page` keeps its value.
  expect(first.contexts.at(-1).data).toEqual({
    hash: '',
    pathname: '/dashboard',
    routeName: 'merchant_inbox',
    search: '?altk=&page=2',
  });
  expect(second.contexts.map(nameOf)).toEqual(['client', 'experiment', 'fingerprint', 'i18n', 'route']);
  expect(second.contexts[1].data).toEqual({ assignedGroup: 'variant', experimentName: 'inbox-search' });
  // The second drawing passes an empty route name, so the path takes its place.
  expect(second.contexts.at(-1).data.routeName).toBe('/dashboard');
  expect(second.sid).toBe(first.sid);
});

it('takes the experiments of customer navigation from their own provider', async () => {
  // `variant` is the only group on offer, which makes the assignment predictable.
  const fetchExperiments = async () => right([{ groups: { variant: 1 }, name: 'tab-bar' }]);
  await render(
    <ExperimentsProvider fetchExperiments={fetchExperiments} url="">
      {show('', { instance: customerNavigationTracking })}
    </ExperimentsProvider>,
  );
  // The first event leaves before the experiments have arrived, and their arrival causes the
  // second. That is the one whose contexts are examined.
  await waitFor(() => expect(http.send).toHaveBeenCalledTimes(2));
  expect(collected()[1]?.contexts[1].data).toEqual({ assignedGroup: 'variant', experimentName: 'tab-bar' });
});

it('reports a failed event for request creation, and drops it for all others', async () => {
  jest.replaceProperty(environment, 'development', false);
  // Both instances get the same failing answer, so a difference in reporting can only come from
  // the instance.
  httpFake.answer = () => ({ status: 500 });
  await render(show('primary'));
  await waitFor(() => expect(http.send).toHaveBeenCalledTimes(1));
  await render(show('request', { instance: requestCreationTracking }));
  await waitFor(() => expect(crashService.capture).toHaveBeenCalledTimes(1));
  const message = 'Failed to emit the Snowplow event due to [Request responded with status code 500]';
  expect(crashService.capture).toHaveBeenCalledWith(
    expect.objectContaining({ fingerprint: ['tracking', 'snowplow', message], tags: { scope: 'snowplow' } }),
  );
  jest.restoreAllMocks();
});

it('names the provider that a screen lacks', async () => {
  // React logs errors thrown while drawing; the mock keeps these expected ones out of the test's
  // output.
  jest.spyOn(console, 'error').mockReturnValue();
  await expect(async () => render(<ScreenViewTracker />)).rejects.toThrow(
    'useSnowplow must be used inside a SnowplowProvider',
  );
  // `Screen` calls `useRouteContext` before its tracker is drawn, so here the location's provider
  // is the one found missing, not Snowplow's.
  await expect(async () => render(<Screen routeName="" />)).rejects.toThrow('TrackingLocationProvider');
  jest.restoreAllMocks();
});
