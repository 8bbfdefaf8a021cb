/*
 * Sends taps through the real store, contexts and tracker, and reads what reaches the fake HTTP
 * device. The cases share one store, tracker and route holder, so the second starts from what the
 * first left behind and resets the user itself.
 */
import { Map as ImmutableMap } from 'immutable';
import { http } from '@/device/http/fake';
import { windowSizeFake } from '@/device/window-size/fake';
import { atob } from '@/services/primitives/text';
import { keys } from '@/services/storage/keys';
import { setAssignedExperiments } from '../experiments/assignment';
import { createStore } from '../model/createStore';
import { getStorage } from '../model/storage/getStorage';
import { currentRoute } from './currentRoute';
import { setupSnowplow } from './setupSnowplow';
import { snowplowTracker } from './snowplowTracker';
import { trackTap } from './trackTap';

const { dispatch } = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });

/** The one event that the dispatched tap made, as the collector got it. */
const tap = async (params: Parameters<typeof trackTap>[0]) => {
  // Forgets earlier requests, so that the count below covers this tap alone.
  http.send.mockClear();
  await dispatch(trackTap(params));
  // The thunk ends before the request is sent, since tracking returns no promise to wait for. A
  // timer turn lets the pending steps finish.
  await new Promise((resolve) => setTimeout(resolve));
  expect(http.send).toHaveBeenCalledTimes(1);
  const { data, schema } = JSON.parse(String(http.send.mock.calls[0]?.[0].body));
  // The contexts travel as JSON text and the event as base64 of JSON, so each needs its own
  // decoding. The remaining fields are compared as they are.
  const [{ co, ue_px, ...fields }] = data;
  return { contexts: JSON.parse(co).data, event: JSON.parse(atob(ue_px)), fields, schema };
};

/**
 * The route context comes last, after however many experiments there are.
 */
const getRoute = ({ contexts }: Awaited<ReturnType<typeof tap>>) => contexts.at(-1).data;

it('tells the collector of a tap, the device and the user', async () => {
  // Fractions show the rounding: 360.4 by 780.5 is reported as 360x781.
  windowSizeFake.setScreen({ height: 780.5, width: 360.4 });
  const storage = await getStorage();
  // Stored as a number on purpose: uid must arrive as 7, not as '7'.
  await storage.setItem(keys.USER_ID, 7);
  await setupSnowplow();
  // Must come before the first tap, because the experiment contexts are kept from the first event
  // on.
  setAssignedExperiments(ImmutableMap({ 'merchant-onboarding': 'VARIANT' }));

  // The empty objectType is dropped from the event, while the accent and the emoji must survive
  // the encoding.
  const { contexts, event, fields, schema } = await tap({ itemId: 'Però 👍', itemType: 'button', objectType: '' });
  expect(schema).toBe('iglu:com.snowplowanalytics.snowplow/payload_data/jsonschema/1-0-4');
  expect(event).toEqual({
    data: { data: { itemId: 'Però 👍', itemType: 'button' }, schema: 'iglu:it.tarvelino/tap/jsonschema/1-0-1' },
    schema: 'iglu:com.snowplowanalytics.snowplow/unstruct_event/jsonschema/1-0-0',
  });
  expect(fields).toEqual({
    cd: '24',
    dtm: expect.stringMatching(/^\d{13}$/),
    e: 'ue',
    eid: expect.any(String),
    p: 'app',
    res: '360x781',
    sid: expect.any(String),
    tna: 'qv_frontend',
    tv: '1.0.0',
    tz: expect.any(String),
    uid: 7,
    vp: '360x740',
  });
  expect(contexts.map(({ data }: { data: unknown }) => data)).toEqual([
    { platform: 'android', version: 'v3.30.0' },
    { UUID: expect.any(String) },
    { country: 'IT' },
    {},
    { assignedGroup: 'VARIANT', experimentName: 'merchant-onboarding' },
    { hash: '', pathname: '', routeName: '', search: '' },
  ]);
  expect(http.send).toHaveBeenCalledWith(
    expect.objectContaining({ cache: 'no-store', headers: { 'Content-Type': 'application/json' }, method: 'POST' }),
  );
});

it('follows the user and the route', async () => {
  // Clears the id 7 that the first case attached; an empty id leaves uid out.
  snowplowTracker.setUserId('');
  // The path is a listed one, so it gets a name, and the value of altk is blanked.
  currentRoute.update({ hash: '', pathname: '/dashboard/merchant/requests', search: '?altk=secret' });
  const first = await tap({});
  expect(first.fields).not.toHaveProperty('uid');
  expect(getRoute(first)).toMatchObject({ routeName: 'merchant_requests', search: '?altk=' });

  // No listed route matches, so the path stands in for the name, without its last segment.
  currentRoute.update({ hash: '', pathname: '/authentication/autologin/secret', search: '' });
  expect(getRoute(await tap({}))).toMatchObject({ routeName: '/authentication/autologin/' });
});
