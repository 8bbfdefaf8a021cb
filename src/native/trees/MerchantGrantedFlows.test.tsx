/*
 * Runs the component against a real store and an in-memory history; only the fetching of the user
 * is mocked. `open` dispatches the given actions before it renders, so the first render already
 * sees their state. `answerMe` decides what a later fetch puts into the store, so it has to run
 * before anything makes the component fetch.
 */
import { act, render } from '@testing-library/react-native';
import { createStore } from '@/legacy/model/createStore';
import { createThunk } from '@/legacy/model/createThunk';
import { GRANT_REVOKED } from '@/legacy/model/sessionActions';
import { ME_GOT } from '@/legacy/model/slices/meActions';
import { StoreProvider } from '@/legacy/model/storeBindings';
import { getMe } from '@/legacy/model/thunks/me';
import { Map } from '@/services/collections/immutable';
import { WALLET_GOT } from '@/services/rest-api/restApiReducer';
import { createHistory } from '@/services/router/createHistory';
import { Router } from '@/services/router/router';
import { MerchantGrantedFlows } from './MerchantGrantedFlows';

// Jest lifts this call above the imports, so the component gets the same mocked `getMe` that
// `answerMe` sets up.
jest.mock('@/legacy/model/thunks/me', () => ({ getMe: jest.fn() }));

const gotMe = (insolvent: boolean) => ({ type: ME_GOT, payload: Map({ wallet: Map({ insolvent }) }) });

const checkout = '/dashboard/merchant/payments/checkout';

const open = async (...actions: Array<{ type: string }>) => {
  const store = createStore({ appName: 'test' });
  for (const action of actions) store.dispatch(action);
  const history = createHistory({ initialEntries: ['/dashboard/merchant/inbox'] });
  const handleInsolvency = jest.fn();
  await render(
    <StoreProvider store={store}>
      <Router history={history}>
        <MerchantGrantedFlows handleInsolvency={handleInsolvency} />
      </Router>
    </StoreProvider>,
  );
  return { handleInsolvency, history, store };
};

/** The server's next answer. */
const answerMe = (insolvent: boolean) =>
  jest.mocked(getMe).mockImplementation(
    createThunk(
      () =>
        ({ dispatch }) =>
          dispatch(gotMe(insolvent)),
    )() as unknown as typeof getMe,
  );

it('keeps a merchant who owes credits at the checkout until they have paid', async () => {
  answerMe(false);
  const { handleInsolvency, history, store } = await open(gotMe(true));
  expect(handleInsolvency).toHaveBeenCalled();
  expect(history.location.pathname).toBe(checkout);
  // Still one entry: the checkout has taken the inbox's place, so going back can't lead to the
  // inbox.
  expect(history.length).toBe(1);
  await act(() => history.push('/dashboard/settings'));
  expect(history.location.pathname).toBe(checkout);

  // Only the wallet changes here, while the stored user still owes. The component notices the
  // difference and fetches the user again, and the answer prepared above lifts the redirect.
  await act(() => store.dispatch({ type: WALLET_GOT, payload: Map({ insolvent: false }) }));
  await act(() => history.push('/dashboard/settings'));
  expect(history.location.pathname).toBe('/dashboard/settings');
});

it('moves a merchant who comes to owe credits, and nobody else', async () => {
  const { history, store } = await open(gotMe(false));
  await act(() => history.push('/dashboard/settings'));
  expect(history.location.pathname).toBe('/dashboard/settings');
  // The debt arises while the merchant is on another page, so the move has to follow from the
  // store and not from a navigation.
  await act(() => store.dispatch(gotMe(true)));
  expect(history.location.pathname).toBe(checkout);
});

it('asks nothing of a guest who is about to sign up', async () => {
  const { handleInsolvency } = await open({ type: GRANT_REVOKED });
  // Without a user in the store `InsolvencyRedirect` isn't drawn, so the one call comes from the
  // effect for those who aren't granted.
  expect(handleInsolvency).toHaveBeenCalledTimes(1);
});
