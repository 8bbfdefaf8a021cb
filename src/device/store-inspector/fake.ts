/*
 * Answers `connect` with the enhancer that a test has put into the shared state, and with null
 * until then; both arguments are ignored.
 */
import type { StoreEnhancer } from 'redux';
import { type Fake, operation, settable } from '../../testing/fakes';
import type { StoreInspector } from './types';

export const storeInspectorFake = settable(() => ({ enhancer: null as StoreEnhancer | null }));

export const storeInspector: Fake<StoreInspector> = {
  connect: operation((_appName: string, _hiddenActions: readonly string[]) => storeInspectorFake.enhancer),
};
