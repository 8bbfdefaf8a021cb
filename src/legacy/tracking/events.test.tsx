/*
 * Checks how marketing events and activities travel from a dispatch to the fake tag manager or the
 * API action. Most cases use a new store, so the list of told events starts empty and counts can
 * be exact. The activity case replaces dispatch with a stub to see the raw actions.
 */
import { render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { tagManager } from '@/device/tag-manager/fake';
import { createStore } from '../model/createStore';
import { setDialogState } from '../model/slices/dialog';
import { dialogIds } from '../model/slices/dialogVocabulary';
import { StoreProvider } from '../model/storeBindings';
import { buildContextualEventPayload } from './buildContextualEventPayload';
import { EventTrackHoC, type EventTrackProps } from './EventTrackHoC';
import { emitEvent } from './emitEvent';
import { requestMakerEventTypes, verificationFlowEventPayloads } from './eventTables';
import { trackEvent } from './trackEvent';

const createTestStore = () => createStore({ appName: 'Test' });

const visited = { id: requestMakerEventTypes.FORM_STEP_VISITED, payload: { step: { tags: ['a'] } } };

it('tells a unique event once for an equal payload', async () => {
  const { dispatch, getState } = createTestStore();
  // Both are started before either is awaited. trackEvent awaits nothing between its check and its
  // EVENT_TRACKED dispatch, so the second already finds the first; an await in between would let
  // both through.
  await Promise.all([
    dispatch(trackEvent(visited)),
    dispatch(trackEvent({ ...visited, payload: { step: { tags: ['a'] } } })),
  ]);
  await dispatch(trackEvent({ ...visited, payload: { step: { tags: ['b'] } } }));
  // Opting out of uniqueness sends a payload that was told already.
  await dispatch(trackEvent({ ...visited, unique: false }));
  expect(tagManager.push.mock.calls).toEqual([
    [{ step: { tags: ['a'] } }],
    [{ step: { tags: ['b'] } }],
    [visited.payload],
  ]);
  // Four dispatches leave three records: tags 'a', tags 'b' and the forced repeat. The suppressed
  // one is not recorded either.
  expect(getState().get('events').size).toBe(3);
});

it('counts the steps of the request maker anew once its dialog has closed', async () => {
  const { dispatch, getState } = createTestStore();
  await dispatch(trackEvent(visited));
  // This event must survive the reset, which removes only visited steps.
  await dispatch(trackEvent({ id: 'PHONE_OK', payload: {} }));
  const before = getState().get('events');
  await dispatch(setDialogState({ id: dialogIds.REQUEST_MAKER, open: true }));
  await dispatch(setDialogState({ id: dialogIds.TUTORIAL, open: false }));
  // Neither opening the request maker nor closing another dialog may touch the list. Comparing by
  // identity also shows that the reducer returned the same list, not an equal copy.
  expect(getState().get('events')).toBe(before);
  await dispatch(setDialogState({ id: dialogIds.REQUEST_MAKER, open: false }));
  expect(
    getState()
      .get('events')
      .map((event) => event.get('id'))
      .toArray(),
  ).toEqual(['PHONE_OK']);
});

// A subject of 0 or '' is falsy, so emitEvent sends the name without a context.
it.each([
  [7, { context: { subjectId: 7 }, name: 'MERCHANT_REQUEST_OPENED' }],
  [0, { name: 'MERCHANT_REQUEST_OPENED' }],
  ['', { name: 'MERCHANT_REQUEST_OPENED' }],
])('posts an activity about %j', async (subjectId, body) => {
  // The stub answers with ok false, yet EVENT_EMITTED must still follow, because emitEvent ignores
  // the result.
  const dispatch = jest.fn(async (_action: unknown) => ({ ok: false }));
  const { params, thunk } = emitEvent({ name: 'MERCHANT_REQUEST_OPENED', subjectId });
  await thunk(...(params as never[]))({ dispatch, getState: createTestStore().getState } as never);
  expect(dispatch.mock.calls).toEqual([
    [{ API: { body, route: { domain: 'events', name: 'EMIT' } } }],
    [{ type: 'EVENT_EMITTED' }],
  ]);
});

it('tells a contextual event once for each subject', () => {
  const payload = verificationFlowEventPayloads.DOCUMENTS_OK;
  expect(buildContextualEventPayload({ id: 'DOCUMENTS_OK', payload, subjectId: '123' })).toEqual({
    id: 'DOCUMENTS_OK-123',
    payload: { Category: 'Verification Flow', Event: 'Document View', event: 'Document View', Label: 123, Value: 1 },
  });
  // An empty subject adds no trailing dash to the id.
  expect(buildContextualEventPayload({ id: 'DOCUMENTS_OK', payload, subjectId: '' }).id).toBe('DOCUMENTS_OK');
});

it('gives a component the operations beside its own properties', async () => {
  const Screen = EventTrackHoC(({ title, trackEvent: tell }: EventTrackProps & { title: string }) => {
    useEffect(() => tell({ id: 'shown', payload: { title } }), [tell, title]);
    return null;
  });
  // An inline arrow function has neither a displayName nor a name, hence the fallback.
  expect(Screen.displayName).toBe('EventTrackHoC(Unknown)');
  await render(
    <StoreProvider store={createTestStore()}>
      <Screen title="Servizi" />
    </StoreProvider>,
  );
  expect(tagManager.push).toHaveBeenCalledWith({ title: 'Servizi' });
});
