import { createStore } from './createStore';

/** The one store of the app; it lives as long as the program. */
export const legacyStore = createStore({ appName: 'NativeApp' });
