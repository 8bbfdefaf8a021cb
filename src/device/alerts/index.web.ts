/*
 * Asks in a browser dialog. Confirming is position 1; cancelling (0) and leaving (null) give
 * false.
 */
import { askInDialog } from '../browser/askInDialog';
import type { Alerts } from './types';

export const alerts: Alerts = {
  confirm: async ({ title, message, confirm, cancel }) =>
    (await askInDialog({ title, message, labels: [cancel, confirm] })) === 1,
};
