import type { StoreEnhancer } from 'redux';

/** The developer tool that shows the store; null where none is attached. */
export type StoreInspector = { connect(appName: string, hiddenActions: readonly string[]): StoreEnhancer | null };
