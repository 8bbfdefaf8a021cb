/*
 * Runs the quick stages and exits with 1 when they fail.
 */
import { runStages } from './lib/runStages.ts';
import { quickStages } from './lib/stages.ts';

process.exitCode = (await runStages(quickStages)) ? 0 : 1;
