import { compiledBuild } from './compiledBuild';
import type { Build } from './types';

export type * from './types';

export const build: Build = compiledBuild;
