/*
 * Runs the callback at once with a scope whose setTag forwards to the crash service.
 */
import { crashService } from '@/device/crash-service';

/** What every later report carries. */
export type CrashScope = { setTag(name: string, value: string): void };

export const configureScope = (configure: (scope: CrashScope) => void): void =>
  configure({ setTag: (name, value) => crashService.setTag(name, value) });
