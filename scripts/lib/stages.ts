/*
 * Describes the checks and builds as plain data for `runStages`; nothing runs here. The first word
 * of a command is the program and the rest are its arguments. They are passed on without a shell,
 * so `&&` or a variable in them would not be interpreted.
 */
import type { Stage } from './runStages.ts';

const offline = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** What `npm run check` answers within a minute. */
export const quickStages: readonly Stage[] = [
  { name: 'types, phone', command: ['tsc', '-p', 'tsconfig.json'] },
  { name: 'types, browser', command: ['tsc', '-p', 'tsconfig.web.json'] },
  { name: 'types, tools', command: ['tsc', '-p', 'tsconfig.tools.json'] },
  { name: 'lint', command: ['biome', 'check', '--error-on-warnings', '.'] },
  { name: 'floor plan', command: ['node', 'scripts/floor-plan.ts'] },
  { name: 'unit tests', command: ['jest', '--silent'] },
  { name: 'sandbox and tool tests', command: ['node', 'scripts/node-tests.ts'] },
];

export const webBuild: Stage = {
  name: 'browser build',
  command: ['node', 'scripts/build-web.ts'],
  env: offline,
};

export const androidBundle: Stage = {
  name: 'Android bundle',
  command: ['expo', 'export', '-p', 'android', '--output-dir', 'dist/android'],
  env: offline,
};

/**
 * This script calls `buildWeb` itself and may rewrite `dist/web`, so a stage that builds into that
 * folder belongs in an earlier group, not beside it.
 */
export const journeys: Stage = { name: 'journeys', command: ['node', 'scripts/journeys.ts'] };
