/*
 * Asks in a browser dialog styled as a sheet. `??` replaces just the null of leaving; position 0
 * stays a choice.
 */
import { askInDialog } from '../browser/askInDialog';
import type { ActionSheet } from './types';

export const actionSheet: ActionSheet = {
  Provider: ({ children }) => children,
  useShow:
    () =>
    async ({ cancelIndex, ...options }) =>
      (await askInDialog({ ...options, isSheet: true })) ?? cancelIndex,
};
