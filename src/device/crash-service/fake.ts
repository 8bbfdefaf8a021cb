/*
 * Stands in for the crash service in tests: its operations accept the same arguments as the real
 * calls and send nothing anywhere.
 */
import { type Fake, operation } from '../../testing/fakes';
import type { CrashReport, CrashService, CrashServiceOptions } from './types';

export const crashService: Fake<CrashService> = {
  init: operation((_options: CrashServiceOptions) => undefined),
  capture: operation(async (_report: CrashReport) => undefined),
  setTag: operation((_name: string, _value: string | undefined) => undefined),
  setUser: operation((_user: ({ id: string } & Record<string, unknown>) | null) => undefined),
};
