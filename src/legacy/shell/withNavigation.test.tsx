/*
 * Wraps three small screens in `withNavigation` and moves between them with an in-memory history
 * and a real store. The tests compare what each screen tells the store about its bars with what
 * the header draws. Everything is rendered by `open`, which also hands out the history and store
 * to drive it.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { statusBar } from '@/device/status-bar/fake';
import { createHistory } from '@/services/router/createHistory';
import { Route, Router, Switch } from '@/services/router/router';
import { IntlProvider } from '../i18n/IntlProvider';
import { createStore } from '../model/createStore';
import { GRANT_REVOKED } from '../model/sessionActions';
import { StoreProvider } from '../model/storeBindings';
import { navigationSelector, tabsSelector } from './navigationState';
import { withNavigation } from './withNavigation';

/**
 * The entry screen: at index 0 and without a `Center` it has no action bar, only its title.
 */
const List = withNavigation({ statusBarStyle: 'dark-content', title: { translationId: 'global.generic.login' } })(
  () => <Text>list</Text>,
);
/**
 * Has neither title nor `Center`, so its header comes solely from the history index being above 0.
 */
const Details = withNavigation({ statusBarStyle: 'indifferent', tabs: false })(({ name }: { name: string }) => (
  <Text>{name}</Text>
));
/**
 * Outside the `app` context, `sidebar` and `tabs` become false although their defaults are true.
 */
const Question = withNavigation({ context: 'requestMaker', topbar: false })(() => <Text>question</Text>);

const open = async () => {
  const store = createStore({ appName: 'test', initialState: { config: { i18n: { country: 'IT' } } } });
  const history = createHistory({ initialEntries: ['/'] });
  await render(
    <StoreProvider store={store}>
      <IntlProvider>
        <Router history={history}>
          <Switch>
            <Route path="/details">
              <Details name="Rossi" />
            </Route>
            <Route path="/question" component={Question} />
            <Route path="/" component={List} />
          </Switch>
        </Router>
      </IntlProvider>
    </StoreProvider>,
  );
  // Undefined for a context that no screen has told about yet.
  const barsOf = (context: string) => navigationSelector()(store.getState()).get(context)?.toObject();
  return { barsOf, history, store };
};

it('tells the bars of each screen as it becomes the present one, and gives the way back', async () => {
  const { barsOf, history, store } = await open();
  expect(barsOf('app')).toEqual({ sidebar: true, tabs: true, topbar: true });
  expect(statusBar.Style).toHaveBeenCalled();
  expect(screen.getByRole('heading', { name: 'Login' })).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();

  // `act` lets the new screen's effect dispatch its bars before the store is read.
  await act(() => history.push('/details'));
  expect(screen.getByText('Rossi')).toBeTruthy();
  expect(tabsSelector()(store.getState())).toBe(false);

  // The back button is the only button on this screen. Going back makes the list current again, so
  // it tells its own bars anew and `tabs` returns to true.
  await userEvent.press(screen.getByRole('button'));
  expect(screen.getByText('list')).toBeTruthy();
  expect(tabsSelector()(store.getState())).toBe(true);

  await act(() => history.push('/question'));
  expect(barsOf('requestMaker')).toEqual({ sidebar: false, tabs: false, topbar: false });
  // Bars are kept per context: the question wrote only to `requestMaker`, so `app` still holds
  // what the list told last.
  expect(barsOf('app')).toMatchObject({ tabs: true });
});

it('shows guests the screen alone', async () => {
  const { store } = await open();
  // The store starts out granted, which is why the first test sees the heading without logging in.
  await act(() => store.dispatch({ type: GRANT_REVOKED }));
  expect(screen.queryByRole('heading')).toBeNull();
  expect(screen.getByText('list')).toBeTruthy();
});
