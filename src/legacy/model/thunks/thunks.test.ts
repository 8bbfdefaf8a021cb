/*
 * Runs the thunks on a real store with a faked HTTP layer, storage and crash service. The tests
 * set the server's answer, dispatch an operation, and then compare the request body or the stored
 * entities with what they expect. Much of it concerns timing: optimistic changes that must show
 * during the call and vanish after a refusal, and answers that arrive once the session is over.
 * The last groups follow the merchant's profile and its documents through updates and uploads.
 */
import { Map as ImmutableMap, List } from 'immutable';
import { crashService } from '@/device/crash-service/fake';
import { documentStore } from '@/device/document-store/fake';
import { http, httpFake } from '@/device/http/fake';
import { readStored, storeLogin } from '@/testing/storedLogin';
import type { ApiResponse } from '../../api/ApiResponse';
import { createStore } from '../createStore';
import type { ThunkDescriptor } from '../createThunk';
import { entitiesSelector } from '../entitiesSelector';
import { meSelector } from '../meSelector';
import { AUTH_LOGOUT } from '../sessionActions';
import { ROLE_SET } from '../slices/role';
import { updateAutorechargePaymentMethod } from './autorecharge';
import { setCardAsPrimary } from './cards';
import { deleteRequest, updateRequestPhone } from './customerRequests';
import { getRequest } from './getRequest';
import { getMe, updateMe } from './me';
import { updateMerchantNonOptimistic, updateMerchantOptimistic, updateMerchantServices } from './merchants';
import { getRecommendedServices } from './services';
import { createUpload, persistUpload, updateMerchantVerificationDocuments } from './uploads';

// Jest replaces the module with an automatic mock, so errors that tests provoke are not reported.
jest.mock('@/services/crash-reporting/captureSentryException');

const document = (path: string, pending = false) => ({ path, pending });
/**
 * The profile in the form the store keeps: the id is text, and of its two documents one has
 * arrived while the other is still pending. The tests on uploads depend on that pair.
 */
const merchant = {
  description: 'Idraulico',
  id: '7',
  phone: { number: '333' },
  services: [],
  uuid: 'merchant-7',
  verificationDocuments: [document('a.png'), document('local', true)],
};
const me = { id: '1', merchants: [merchant], name: 'Anna', wallet: { autorecharge: { paymentMethod: 'STRIPE' } } };

/**
 * Entities passed in are added to the user or replace it, as they are spread last.
 */
const open = (entities = {}) =>
  createStore({
    appName: 'Test',
    initialState: { config: { i18n: { country: 'IT' } }, entities: { me, ...entities } },
  });

/**
 * The answer stays in force for all requests that follow, not just for the next one.
 */
const answer = (body: unknown, status = 200) => {
  httpFake.answer = () => ({ body, status });
};
/**
 * Reads the most recent request. The body travels as JSON text, so it is parsed before it is
 * compared.
 */
const getSentBody = () => JSON.parse(String(http.send.mock.lastCall?.[0].body));

beforeEach(() => storeLogin());

/**
 * The user as the server sends it, with a numeric id, unlike the stored form above. CUSTOMER is
 * the single role, which makes a remembered 'MERCHANT' invalid in the test below.
 */
const received = {
  email: 'anna@demo.example',
  id: 1,
  merchants: [],
  name: 'Anna',
  roles: ['CUSTOMER'],
  surname: 'Rossi',
  uuid: 'user-1',
};

// The columns are the role in storage, the role in the state, and the tags expected on the crash
// service. In the last row the role is already right, so `getMe` skips `setRole` and no tag is
// set.
it.each([
  ['has no role yet', undefined, '', [['role', 'CUSTOMER']]],
  ['acts in another role', undefined, 'MERCHANT', [['role', 'CUSTOMER']]],
  ['chose a role that is gone', 'MERCHANT', '', [['role', 'CUSTOMER']]],
  ['already acts in the right role', 'CUSTOMER', 'CUSTOMER', []],
])('getMe finds the role of a user who %s', async (_, chosen, current, tags) => {
  storeLogin({ role: chosen });
  const store = open();
  // The plain action changes the state without setting a tag, so the tags counted below come from
  // `getMe` itself.
  if (current) await store.dispatch({ payload: { role: current }, type: ROLE_SET });
  answer(received);
  await store.dispatch(getMe());
  expect([store.getState().get('role'), readStored().role]).toEqual(['CUSTOMER', 'CUSTOMER']);
  expect(crashService.setTag.mock.calls).toEqual(tags);
});

it.each([
  ['getMe', () => getMe(), received],
  ['getRequest', () => getRequest({ requestId: '3' }), { customer: 1, id: 3, phone: null, quotes: [] }],
])('%s stores nothing for a session that has ended', async (_, operation, body) => {
  const store = open();
  httpFake.answer = async () => {
    // The logout happens while the request is under way. Although the server answers 200, the
    // thunk receives `{ ok: false }` without a payload, and its check of `ok` keeps the late data
    // out of the store.
    await store.dispatch({ type: AUTH_LOGOUT });
    return { body, status: 200 };
  };
  expect(await store.dispatch(operation() as ThunkDescriptor<ApiResponse>)).toEqual({ ok: false });
  const entities = entitiesSelector(store.getState());
  expect([entities.get('me'), entities.get('requests').get('customer').size]).toEqual([null, 0]);
});

/**
 * One request that deletion can remove, and two cards of which the second is to become primary:
 * each operation below needs something that it can visibly change.
 */
const requests = { customer: { 3: { _status: 'NEW', id: '3', phone: '333', statusChangedAt: 'then' } }, merchant: [] };
const cards = [
  { id: '1', primary: true },
  { id: '2', primary: false },
];

it.each([
  ['updateMe', () => updateMe({ updates: { name: 'Bice' } })],
  ['updateAutorechargePaymentMethod', () => updateAutorechargePaymentMethod('PAYPAL')],
  ['updateMerchantOptimistic', () => updateMerchantOptimistic({ description: 'Elettricista' })],
  ['updateMerchantServices', () => updateMerchantServices(List([ImmutableMap({ id: '5' }) as never]))],
  ['deleteRequest', () => deleteRequest('3', {})],
  ['setCardAsPrimary', () => setCardAsPrimary('2')],
])('%s shows a change at once and takes it back when the server refuses', async (_, operation) => {
  const store = open({ cards, requests });
  const before = entitiesSelector(store.getState());
  // Starting from `before` makes the test fail if no request is sent, because `meanwhile` would
  // then still equal it.
  let meanwhile = before;
  httpFake.answer = () => {
    // The fake runs when the request goes out, which is after the optimistic action, so this
    // captures what the user sees while waiting.
    meanwhile = entitiesSelector(store.getState());
    return { status: 422 };
  };
  expect(await store.dispatch(operation())).toMatchObject({ ok: false, status: 422 });
  expect(meanwhile).not.toEqual(before);
  // The whole of the entities is compared, so a rollback that leaves any trace elsewhere is
  // noticed too.
  expect(entitiesSelector(store.getState())).toEqual(before);
});

it('takes a change back when its call breaks off', async () => {
  const store = open();
  const before = entitiesSelector(store.getState());
  // A failing storage read makes the call throw instead of returning a refusal. The change has to
  // be undone on this path as well, and the error must still reach the caller.
  documentStore.getItem.mockRejectedValueOnce(new Error('locked'));
  await expect(store.dispatch(updateMe({ updates: { name: 'Bice' } }))).rejects.toThrow('locked');
  expect(entitiesSelector(store.getState())).toEqual(before);
});

it('updateRequestPhone validates a request whose new number is known', async () => {
  const store = open({ requests });
  // The answer carries the phone as an object, while the stored request keeps just the number. The
  // status moves from 'NEW' to 'VALIDATED' with it.
  answer({ id: 3, phone: { number: '444', verified: true } });
  await store.dispatch(updateRequestPhone({ id: '3', number: '444' }));
  expect(getSentBody()).toEqual({ phone: { number: '444' } });
  const request = entitiesSelector(store.getState()).get('requests').get('customer').get('3');
  expect(request?.toJS()).toMatchObject({ _status: 'VALIDATED', phone: '444' });
});

describe("the merchant's profile", () => {
  const getProfile = (store: ReturnType<typeof open>) =>
    meSelector()(store.getState())?.get('merchants').first()?.toJS();

  it('takes from the answer what has a value, and neither uploads nor services', async () => {
    const store = open();
    answer({
      description: '',
      firstQuote: false,
      galleryImages: ['x'],
      name: 'Rossi',
      phone: { number: '444' },
      services: [1],
    });
    await store.dispatch(updateMerchantNonOptimistic({ name: 'Rossi' }));
    // The empty description leaves 'Idraulico' in place, whereas `firstQuote: false` is a real
    // value and is stored. The answer has no id, so '7' stays.
    expect(getProfile(store)).toEqual({ ...merchant, firstQuote: false, name: 'Rossi', phone: { number: '444' } });
  });

  it('sends emptied fields, which the stored profile keeps', async () => {
    const store = open();
    await store.dispatch(updateMerchantOptimistic({ description: null, name: 'Rossi' }));
    expect(getSentBody()).toEqual({ description: null, name: 'Rossi' });
    // The stored description is still 'Idraulico': the null went to the server alone.
    expect(getProfile(store)).toEqual({ ...merchant, name: 'Rossi' });
  });

  it.each([updateMerchantNonOptimistic, updateMerchantOptimistic])(
    'refuses lists before it sends anything',
    async (update) => {
      // The error is thrown inside the async thunk, so it shows as a rejected promise and not as
      // an exception from `dispatch`.
      await expect(open().dispatch(update({ services: [1] }))).rejects.toThrow('"services" or "galleryImages"');
      expect(http.send).not.toHaveBeenCalled();
    },
  );

  it('sends the services as numbers', async () => {
    await open().dispatch(updateMerchantServices(List([ImmutableMap({ id: '5' }) as never])));
    expect(getSentBody()).toEqual({ taxonomy: { services: [5] } });
  });

  const file = { name: 'b.pdf', size: 3, type: 'application/pdf' };
  const category = 'merchant_identitydocument';

  it('shows a document until the server has its own copy', async () => {
    const store = open();
    const created = await store.dispatch(createUpload({ category, file, path: 'b' }));
    // The new document is added after the two of the fixture. `toMatchObject` wants arrays of
    // equal length, and an empty object matches whatever stands in its place.
    expect(getProfile(store)?.verificationDocuments).toMatchObject([{}, {}, { path: 'b', pending: true }]);

    const urls = { source: 'https://b' };
    answer({ mimeType: file.type, name: file.name, path: 'stored/b', size: 3, urls });
    // The content sent is what follows the comma of this data URL: 'AAA='.
    const source = 'data:application/pdf;base64,AAA=';
    // The transaction id from `createUpload` links the two steps, so that the server's copy
    // replaces the pending entry instead of being added as a fourth.
    await store.dispatch(
      persistUpload({ category, file, path: 'b', source, transactionId: String(created.get('transactionId')) }),
    );
    expect(getSentBody()).toMatchObject({ content: 'AAA=', destination: { category }, mimeType: file.type });
    expect(getProfile(store)?.verificationDocuments).toMatchObject([
      {},
      {},
      { path: 'stored/b', pending: false, urls },
    ]);
  });

  it('hands in the documents that have arrived, and drops the new ones when they are refused', async () => {
    const store = open();
    answer({}, 422);
    await store.dispatch(updateMerchantVerificationDocuments([ImmutableMap(document('a.png')) as never]));
    expect(getSentBody()).toEqual({ verificationDocuments: ['a.png'] });
    // Just the document that was handed in, 'a.png', is dropped. The pending one was not part of
    // the call and stays.
    expect(getProfile(store)?.verificationDocuments).toEqual([document('local', true)]);
  });
});

it('getRecommendedServices asks also when nothing was chosen', async () => {
  const store = open();
  answer([{ id: 4, name: 'Idraulico', recommendationScore: 2 }]);
  await store.dispatch(getRecommendedServices({ services: [] }));
  // The `$` proves that the parameter is present but empty.
  expect(http.send.mock.lastCall?.[0].url).toMatch(/\?selectedServices=$/);
  expect(entitiesSelector(store.getState()).get('services').get('4')?.get('recommended')).toBe(true);
});
