/*
 * Checks the codecs of merchants and users together with the reducer that stores what they yield.
 * Merchants are decoded from a plain sample and then stored, so the reducer is tested on the kind
 * of value it gets in use. The other tests feed it hand-made actions and look at the running ids,
 * the stored data and whether the state object stayed the same.
 */
import { list } from '../codecs/collections';
import { isLeft, isRight } from '../codecs/either';
import { untypedGetStoreActionUuid } from './actionUuid';
import { MerchantResource, SelfResource } from './resources';
import { actionEnded, actionStarted, MERCHANTS_GOT, restApiReducer } from './restApiReducer';

/**
 * Leaves out several optional fields. The trial status `PAUSED` is not among the known ones, which
 * puts the fallback to the test.
 */
const merchant = {
  activityType: 'PRIVATE',
  activityYears: null,
  dashboardVersion: 1,
  description: null,
  directContactTrial: { status: 'PAUSED' },
  features: ['news'],
  galleryImages: [],
  id: 7,
  interview: null,
  links: { facebook: null, linkedin: null, tarvelino: 'https://www.tarvelino.it/7', website: null },
  locality: { address: null, city: 'Como', latitude: 45.8, longitude: 9.1, province: { shortName: 'CO' } },
  maximumWorkingDistance: 'unlimited',
  name: 'Idraulica Verdi',
  phone: { number: '+39031', type: 'LANDLINE', validationStatus: 'VALID', verificationStatus: 'VERIFIED' },
  profileImage: null,
  services: [{ id: 3, name: 'Idraulico' }],
  taxCode: null,
  uuid: 'f1',
  vatCode: null,
  verificationCounters: null,
  verificationDocuments: [],
  verificationProcess: { status: 'PENDING' },
};

/**
 * Decodes a list of one merchant, with some fields replaced, and gives null if the list is
 * refused. Each call builds a new list, so two results can be equal without being the same object.
 */
const decodeMerchants = (change = {}) => {
  const merchants = list(MerchantResource).decode([{ ...merchant, ...change }]);
  return isRight(merchants) ? merchants.right : null;
};

test('reads a merchant as far as the app knows it', () => {
  // Equals the sample but for the replaced status. The field `added` has to be gone.
  const read = { ...merchant, directContactTrial: { status: 'UNKNOWN' } };
  expect(decodeMerchants({ added: 'by the server' })?.toJS()).toEqual([read]);
  // A distance has no fallback, so a single unknown value costs the whole list.
  expect(decodeMerchants({ maximumWorkingDistance: '30' })).toBeNull();
});

test('refuses a user with an unknown role', () => {
  // Complete but for the optional fields, so that the outcome depends on the role alone.
  const user = { canceled: false, email: '', id: 1, name: '', passwordChangedAt: null, surname: '', uuid: '' };
  expect(isRight(SelfResource.decode({ ...user, roles: ['CUSTOMER'] }))).toBe(true);
  expect(isLeft(SelfResource.decode({ ...user, roles: ['ADMIN'] }))).toBe(true);
});

test('a pause reaches every stored merchant, and nobody while none is stored', () => {
  const initial = restApiReducer(undefined, { type: 'INIT' });
  const pause = {
    type: 'UPDATE_PAUSE_DIRECT_REQUEST_STATUS',
    payload: { directRequestPauseExpirationDate: '2030-01-01' },
  };
  // `toBe` asks for the same object: with no merchants stored, the pause must not even produce a
  // new state.
  expect(restApiReducer(initial, pause)).toBe(initial);
  const stored = restApiReducer(initial, { type: MERCHANTS_GOT, payload: decodeMerchants() });
  // The same answer again changes nothing.
  expect(restApiReducer(stored, { type: MERCHANTS_GOT, payload: decodeMerchants() })).toBe(stored);
  // The same pause with the prefix; the plain type was used above. Both have to work.
  const paused = restApiReducer(stored, { ...pause, type: `rest-api:${pause.type}` });
  expect(paused.getIn(['merchants', 0, 'directRequestPauseExpirationDate'])).toBe('2030-01-01');
});

test('the end of a session leaves what is running, and an end removes every run of its id', () => {
  // `a` is started twice before the logout, and the logout must not touch the list of running
  // requests.
  const started = [actionStarted('a'), actionStarted('b'), actionStarted('a'), { type: 'auth:LOGOUT' }];
  const running = started.reduce(restApiReducer, undefined);
  expect(running?.get('actions').toArray()).toEqual(['a', 'b', 'a']);
  // One end takes away both runs of `a`, and `b` stays.
  expect(restApiReducer(running, actionEnded('a')).get('actions').toArray()).toEqual(['b']);
});

test('an id of 0 is none', () => {
  // 0 is falsy, so it yields the bare name just as undefined does.
  expect([42, 0, undefined].map((id) => untypedGetStoreActionUuid('GOT', id))).toEqual(['GOT:42', 'GOT', 'GOT']);
});
