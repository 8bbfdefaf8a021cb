import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import * as bindings from '@/services/primitives/store';
import type { LegacyStore } from './createStore';
import type { Dispatch } from './Dispatch';
import type { RootState } from './RootState';

/** The store as components reach it. Its `dispatch` gives a promise, which the store library's own types don't know. */

export const StoreProvider = ({ children, store }: { children: ReactNode; store: LegacyStore }) => (
  <Provider store={store as unknown as Store}>{children}</Provider>
);

export const useDispatch = bindings.useDispatch as unknown as () => Dispatch;

export const useSelector = bindings.useSelector.withTypes<RootState>();

export const useStore = bindings.useStore as unknown as () => LegacyStore;
