/*
 * Awaits the runner on two stage lists; a truthy result exits 0.
 */
import { runStages } from './lib/runStages.ts';
import { androidBundle, journeys, quickStages, webBuild } from './lib/stages.ts';

process.exitCode = (await runStages([webBuild, ...quickStages], [androidBundle, journeys])) ? 0 : 1;
