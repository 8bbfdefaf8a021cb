import type { ComponentType } from 'react';
import { Provider, useDispatch, useSelector, useStore } from 'react-redux';
import {
  applyMiddleware,
  compose,
  legacy_createStore as createStore,
  type Middleware,
  type Reducer,
  type Store,
} from 'redux';
import { storeInspector } from '@/device/store-inspector';
import { environment, side } from '../configuration/configuration';
import { combineReducers } from './combineReducers';

/** The store is reached through this module alone. */
export { useDispatch, useSelector, useStore };

type Reducers = Record<string, Reducer>;
type ReducerMaker = (further: Reducers) => Reducer;

/** A store that takes in further slices while it runs. */
export type InjectableStore = Store & {
  asyncReducers: Reducers;
  injectReducer: (name: string, reducer: Reducer) => InjectableStore;
};

/** Makes the reducer of the base slices and of those that are given later; these replace a base slice of their name. */
export const createReducerThunk =
  (base: Reducers): ReducerMaker =>
  (further) =>
    combineReducers({ ...base, ...further });

export const initializeStore = (
  makeReducer: ReducerMaker,
  middleware: readonly Middleware[],
  inspection: { appName: string },
): InjectableStore => {
  const links = applyMiddleware(...middleware);
  const inspector = environment.development && side.client ? storeInspector.connect(inspection.appName, []) : null;
  const store: InjectableStore = Object.assign(
    createStore(makeReducer({}), inspector ? compose(links, inspector) : links),
    {
      asyncReducers: {} as Reducers,
      injectReducer: (name: string, reducer: Reducer) => {
        store.asyncReducers[name] = reducer;
        store.replaceReducer(makeReducer(store.asyncReducers));
        return store;
      },
    },
  );
  return store;
};

export const withProvider =
  (store: Store) =>
  <Props extends object>(Component: ComponentType<Props>) =>
    function WithProvider(props: Props) {
      return (
        <Provider store={store}>
          <Component {...props} />
        </Provider>
      );
    };

/** Gives the surrounding store the reducer that a component needs, before the component reads it. */
export const withReducer =
  (name: string, reducer: Reducer) =>
  <Props extends object>(Component: ComponentType<Props>) =>
    function WithReducer(props: Props) {
      const store = useStore() as InjectableStore;
      if (store.asyncReducers[name] !== reducer) store.injectReducer(name, reducer);
      return <Component {...props} />;
    };
