/*
 * Tests the combined reducer by itself, then a store that gains a slice while a component renders.
 * The counters answer to one action type each, so every slice can be moved separately.
 */
import { render, screen } from '@testing-library/react-native';
import type { Map } from 'immutable';
import { Text } from 'react-native';
import type { Action, Middleware, Reducer } from 'redux';
import { storeInspector } from '@/device/store-inspector';
import { combineReducers } from './combineReducers';
import { createReducerThunk, initializeStore, useSelector, withProvider, withReducer } from './store';

const counter =
  (type: string): Reducer<number> =>
  (state = 0, action) =>
    action.type === type ? state + 1 : state;

const Late = () => <Text>{useSelector((state: Map<string, number>) => state.get('late'))}</Text>;

test('combined slices keep their map until one of them changes', () => {
  const reducer = combineReducers({ a: counter('A'), inner: combineReducers({ b: counter('B') }) });
  const initial = reducer(undefined, { type: 'INIT' });
  expect(initial.toJS()).toEqual({ a: 0, inner: { b: 0 } });
  // Setting equal values leaves the immutable map itself unchanged, which spares readers that
  // compare by identity.
  expect(reducer(initial, { type: 'OTHER' })).toBe(initial);
  const changed = reducer(initial, { type: 'B' });
  expect(changed.toJS()).toEqual({ a: 0, inner: { b: 1 } });
  expect(initial.getIn(['inner', 'b'])).toBe(0);
});

test('a store takes in a reducer for the component that needs it', async () => {
  const seen: string[] = [];
  const recorder: Middleware = () => (next) => (action) => {
    seen.push((action as Action).type);
    return next(action);
  };
  const store = initializeStore(createReducerThunk({ a: counter('A') }), [recorder], { appName: 'Test' });
  expect(storeInspector.connect).toHaveBeenCalledWith('Test', []);
  store.dispatch({ type: 'A' });

  // The reducer is injected while the wrapper renders, before Late selects its slice; otherwise
  // Late would find no number.
  const Screen = withProvider(store)(withReducer('late', counter('LATE'))(Late));
  await render(<Screen />);
  expect(screen.getByText('0')).toBeTruthy();
  // Replacing the reducer keeps the present state, so the count of "a" survives.
  expect(store.getState().toJS()).toEqual({ a: 1, late: 0 });
  // Redux sends its own action on replacement straight to the reducer, past the middleware, so the
  // recorder saw only "A".
  expect(seen).toEqual(['A']);
});
