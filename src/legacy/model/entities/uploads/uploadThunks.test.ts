/*
 * Drives the upload thunks against a real store and a faked HTTP device, and reads the uploads
 * back from the state. The cases follow a file from its creation to the server's addresses, along
 * both flows, and to its removal when it is refused or reverted.
 */
import { httpFake } from '@/device/http/fake';
import { storeLogin } from '@/testing/storedLogin';
import { createStore } from '../../createStore';
import { entitiesSelector } from '../../entitiesSelector';
import { createUpload, persistUpload, revertUploadCreation } from './uploadThunks';
import type { UploadCategory } from './uploadVocabulary';

const file = { name: 'a.png', size: 3, type: 'image/png' };
const source = 'data:image/png;base64,AAA=';
const urls = { source: 'https://a' };

/**
 * Creates the upload and returns the means to go on: `send` passes on the `meta` of the creation,
 * which ties both steps to one optimistic transaction.
 */
const create = async (category: UploadCategory) => {
  storeLogin();
  const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
  const selected = { category, file, path: 'local', source };
  const { meta } = await store.dispatch(createUpload({ ...selected, morphId: '1', morphType: 'MESSAGE' }));
  const read = () => entitiesSelector(store.getState()).get('uploads').toJS();
  return { meta, read, send: () => store.dispatch(persistUpload({ ...selected, meta })), store };
};

// One test fakes the timers; the next ones need real ones again.
afterEach(() => jest.useRealTimers());

it('shows an attachment from the server as soon as it is there', async () => {
  const { read, send } = await create('message');
  // No `urls` here, although a source was given: a message is outside the legacy flow.
  expect(read()).toEqual({
    local: {
      mimeType: 'image/png',
      morphs: ['MESSAGE/1'],
      name: 'a.png',
      path: 'local',
      pending: true,
      persisted: false,
    },
  });
  httpFake.answer = () => ({ body: { path: 'stored', urls }, status: 200 });
  await send();
  expect(read()).toMatchObject({ stored: { pending: false, persisted: true, urls } });
});

it('gives the server half a minute to prepare other files', async () => {
  const { read, send } = await create('bank_receipt');
  httpFake.answer = () => ({ body: { path: 'stored', urls }, status: 200 });
  // Has to come before `send`, which starts the timer. The functions listed stay real, so that the
  // awaited promises can still settle.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await send();
  // The path is the server's already, but the picture shown is still the device's data URL.
  expect(read()).toMatchObject({ stored: { pending: false, persisted: false, urls: { source } } });
  // Nothing is awaited afterwards, so the action has to reach the store within the timer's
  // callback.
  jest.advanceTimersByTime(30000);
  expect(read()).toMatchObject({ stored: { persisted: true, urls } });
});

it.each([
  [
    'is refused',
    async ({ send }: Awaited<ReturnType<typeof create>>) => {
      httpFake.answer = () => ({ status: 422 });
      await send();
    },
  ],
  [
    'is not wanted any more',
    async ({ meta, store }: Awaited<ReturnType<typeof create>>) => {
      // Reverts without having sent anything, from the `meta` alone.
      await store.dispatch(revertUploadCreation({ meta }));
    },
  ],
])('forgets a file that %s', async (_, end) => {
  const upload = await create('message');
  await end(upload);
  expect(upload.read()).toEqual({});
});
