/*
 * Renders the login package with a store and a history of its own, lets its first timers run, and
 * returns the means to act on it and to see where it went. The store keeps no state; its reducer
 * only notes the types of actions that start with "auth:".
 */
import { act, render, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { App } from '../features/auth';
import { createHistory } from '../services/router/createHistory';
import { Router } from '../services/router/router';

type Options = { look?: 'classic' | 'rebranded'; onLogout?: () => Promise<void> };

/** Opens the login package at a path, as the host does. Wants jest's fake timers. */
export const openAuthentication = async (path: string, { look = 'rebranded', onLogout }: Options = {}) => {
  const actions: string[] = [];
  const store = createStore((state = null, { type }) => {
    if (type.startsWith('auth:')) actions.push(type);
    return state;
  });
  const choice = look === 'classic' ? 'experiment[beta-s-login-rebranding]=control' : '';
  // A path that already has a query gets "&", another one "?". Without a choice this is empty, and
  // the plain path is used below.
  const start = choice && `${path}${path.includes('?') ? '&' : '?'}${choice}`;
  // The entry before the path gives going back somewhere to land.
  const history = createHistory({ initialEntries: ['/before', start || path], initialIndex: 1 });
  const view = await render(
    <Provider store={store}>
      <Router history={history}>
        <App country="IT" defaultRedirectUri="/home" onLogout={onLogout} />
      </Router>
    </Provider>,
  );
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await pass(100);
  return {
    actions,
    getPath: () => history.location.pathname + history.location.search,
    history,
    pass,
    user: userEvent.setup({ advanceTimers: jest.advanceTimersByTimeAsync }),
    view,
  };
};
