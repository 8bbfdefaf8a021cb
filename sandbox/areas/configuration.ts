/*
 * Serves the app's start-up settings and its experiments. Most of the answer is fixed; the
 * showcases, the store addresses and the minimum version come from the state, so a change there
 * shows in the next answer.
 */
import { Hono } from 'hono';
import type { Tag } from '../data/types/catalogue.ts';
import type { State } from '../data/types/state.ts';
import type { Area } from '../http/Area.ts';
import { assetsPath } from '../views/uploadRecord.ts';

/** What the app asks for at every start. */
export const configuration: Area = new Hono();

function showcase(state: State, title: string, subtitle: string | null, tags: readonly Tag[]) {
  // With showcases switched off the object keeps its shape, with no items and null titles.
  if (!state.settings.showcases) return { items: [], subtitle: null, title: null };
  const image = ({ slug }: Tag) => `${state.origin}${assetsPath}/fe-cdn/assets/images/showcase/${slug}.png`;
  return { items: tags.map((tag) => ({ image: image(tag), label: tag.name, tagUuid: tag.uuid })), subtitle, title };
}

configuration.get('/api/v1/configs/mobile-native', (call) => {
  const { state } = call.var;
  // The filter makes a new array, so sorting leaves the state's tags in their order. A lower
  // popularity number comes first: 1 before 2. The `?? 0` only satisfies the type, since nulls are
  // already gone.
  const popular = state.tags
    .filter(({ popularity, active }) => popularity !== null && active)
    .sort((one, other) => (one.popularity ?? 0) - (other.popularity ?? 0));
  // The first six tags fill one showcase and the next six the other. With eight popular tags the
  // second holds two.
  return call.json({
    app: {
      androidAppStoreURL: `${state.origin}/app/android`,
      iosAppStoreURL: `${state.origin}/app/ios`,
      minSupportedVersion: state.settings.minSupportedVersion,
    },
    auth: {},
    contact: {
      emails: {
        help: 'aiuto@tarvelino.example',
        sales: 'vendite@tarvelino.example',
        support: 'info@tarvelino.example',
      },
      phones: { landlineVerification: '0299990000' },
    },
    customer: {
      primaryShowcase: showcase(
        state,
        'I servizi più richiesti',
        'Scegli e ricevi fino a 5 preventivi',
        popular.slice(0, 6),
      ),
      secondaryShowcase: showcase(state, 'Per la tua casa', null, popular.slice(6, 12)),
    },
    i18n: {
      country: 'IT',
      currency: { code: 'EUR', name: 'Euro', symbol: '€' },
      language: { current: 'it', fallback: 'it' },
    },
    merchant: { defaultActivityType: 'PERSONAL' },
    payments: { paypal: { environment: 'sandbox' } },
  });
});

configuration.get('/bucket/experiments.json', (call) => call.json(call.var.state.experiments));
