/*
 * Answers each question with the value of `alertsFake.confirms`, which starts as true.
 */
import { type Fake, operation, settable } from '../../testing/fakes';
import type { Alerts } from './types';

export const alertsFake = settable(() => ({ confirms: true }));

export const alerts: Fake<Alerts> = {
  confirm: operation(async (_options: Parameters<Alerts['confirm']>[0]) => alertsFake.confirms),
};
