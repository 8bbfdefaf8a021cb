/*
 * Takes the configuration that the sandbox server answers with, alters parts of it and passes it
 * through the decoder and the mapper of `./configs`. Starting from the sandbox's own answer also
 * shows that the decoder accepts it. A refused answer reads as undefined.
 */
import { createState } from '@sandbox/data/createState';
import { createApp } from '@sandbox/http/createApp';
import { isRight } from '@/services/codecs/either';
import { clientId, makeGetConfigDecoder, makeGetConfigMapper } from './configs';

/**
 * Builds a new app on each call, so the tests don't share one.
 */
const ask = async () => (await createApp(createState(), []).request('/api/v1/configs/mobile-native')).json();

const read = (answer: object) => {
  const result = makeGetConfigDecoder().decode(answer);
  return isRight(result) ? makeGetConfigMapper()(result.right).toJS() : undefined;
};

const item = { image: 'https://assets.example/plumber.png', label: 'Idraulico', tagUuid: 'tag-1' };
/**
 * A showcase with neither services nor text; null is a valid title and subtitle.
 */
const silent = { items: [], subtitle: null, title: null };

it('keeps what it knows and adds what the server leaves out', async () => {
  const customer = {
    primaryShowcase: { ...silent, items: [item], title: 'Per la tua casa' },
    secondaryShowcase: silent,
  };
  const answer = { ...(await ask()), customer };
  // Adds what must not get through: a field inside `auth`, a foreign `clientId` and an extra field
  // of `merchant`.
  const sent = {
    ...answer,
    auth: { method: 'password' },
    clientId: 'other',
    merchant: { ...answer.merchant, more: 1 },
  };
  // `staticPages` is made by the mapper and not sent by the server, so it is checked apart.
  const { staticPages, ...configuration } = read(sent) ?? {};
  expect(configuration).toEqual({ ...answer, auth: {}, clientId });
  expect(Object.keys(staticPages ?? {})).toHaveLength(13);
  expect(staticPages).toMatchObject({
    homepage: 'https://www.dev.tarvelino.it/',
    searchServices: 'https://www.dev.tarvelino.it/servizi',
  });
});

// Services and text may come from different showcases: in the last case the primary one has the
// items and the secondary one the subtitle. An empty title counts as no text.
it.each([
  ['without services', silent, { ...silent, title: 'Per la tua casa' }, false],
  ['without any text', { ...silent, items: [item], title: '' }, silent, false],
  ['with services and a text', { ...silent, items: [item] }, { ...silent, subtitle: 'Per la tua casa' }, true],
])('shows customers services: %s', async (_, primaryShowcase, secondaryShowcase, isShown) => {
  const answer = { ...(await ask()), customer: { primaryShowcase, secondaryShowcase } };
  // The mapper leaves the key out altogether, hence the check with `in`.
  expect('customer' in (read(answer) ?? {})).toBe(isShown);
});

it.each([
  ['another country', { i18n: { country: 'DE', currency: { code: 'EUR', name: 'Euro', symbol: '€' }, language: {} } }],
  ['no word about logins', { auth: null }],
])('refuses %s', async (_, change) => {
  expect(read({ ...(await ask()), ...change })).toBeUndefined();
});
