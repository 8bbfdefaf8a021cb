import type { StoreEnhancer } from 'redux';
import type { StoreInspector } from './types';

type Extension = (options: { name: string; actionsDenylist: readonly string[] }) => StoreEnhancer;

/** The browser's extension and the phone's debuggers announce themselves under the same name. */
export const storeInspector: StoreInspector = {
  connect: (appName, hiddenActions) => {
    const { __REDUX_DEVTOOLS_EXTENSION__: extension } = globalThis as { __REDUX_DEVTOOLS_EXTENSION__?: Extension };
    return extension?.({ name: appName, actionsDenylist: hiddenActions }) ?? null;
  },
};
