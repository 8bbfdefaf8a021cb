import { build } from '@/device/build';
import { environment } from '@/services/configuration/configuration';
import { toOrigin } from '@/services/configuration/toOrigin';

/** The file in which the running experiments are defined: one for the public, one for every other build. */
export const getDefinitionsUrl = (): string => {
  const defaultHost = environment.production ? 'experiments.tarvelino.it' : 'experiments.staging.tarvelino.it';
  return `${toOrigin(build.settings.EXPERIMENTS_BASE_URL || defaultHost)}/experiments.json`;
};
