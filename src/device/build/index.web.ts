import { compiledBuild } from './compiledBuild';
import type { Build, BuildSettings } from './types';

export type * from './types';

/** What the page's server has written into the page, so that one build serves any server. */
type PageSettings = Partial<Omit<Build, 'settings'> & BuildSettings>;

const { tarvelinoSettings: page = {} } = globalThis as { tarvelinoSettings?: PageSettings };

const settings = { ...compiledBuild.settings };
for (const name of Object.keys(settings) as Array<keyof BuildSettings>) settings[name] = page[name] ?? settings[name];

export const build: Build = {
  environmentName: page.environmentName ?? compiledBuild.environmentName,
  serverEnvironmentName: page.serverEnvironmentName ?? compiledBuild.serverEnvironmentName,
  appName: page.appName ?? compiledBuild.appName,
  appVersion: page.appVersion ?? compiledBuild.appVersion,
  target: page.target ?? compiledBuild.target,
  settings,
};
