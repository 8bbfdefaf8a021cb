/*
 * Accepts a record and resolves with nothing; no data layer is touched.
 */
import { type Fake, operation } from '../../testing/fakes';
import type { TagManager } from './types';

export const tagManager: Fake<TagManager> = {
  push: operation(async (_record: Readonly<Record<string, unknown>>) => undefined),
};
