import type { ExperimentAssignment } from '@/services/experiments/ExperimentAssignment';
import { getFingerprint } from '@/services/storage/getFingerprint';
import { cleanLocation, cleanUrl } from './cleanLocation';
import type { RouteInfo } from './createRouteHolder';
import { getSchemaURI, type SelfDescribingContext } from './getSchemaURI';

/** What goes with every event, so that it can be read without the app's other events. */

export const makeClientContext = (data: { platform: string; version: string }): SelfDescribingContext => ({
  data,
  schema: getSchemaURI({ name: 'client', version: '1-0-0' }),
});

export const makeExperimentContexts = (assignment: ExperimentAssignment): SelfDescribingContext[] =>
  Object.entries(assignment).map(([experimentName, { group }]) => ({
    data: { assignedGroup: group, experimentName },
    schema: getSchemaURI({ name: 'experiment', version: '1-0-0' }),
  }));

export const makeFingerprintContext = async (): Promise<SelfDescribingContext> => ({
  data: { UUID: await getFingerprint() },
  schema: getSchemaURI({ name: 'fingerprint', version: '1-0-0' }),
});

export const makeI18nContext = (country: string): SelfDescribingContext => ({
  data: { country },
  schema: getSchemaURI({ name: 'i18n', version: '1-0-0' }),
});

/** A route without a name goes by its path. Some screens name theirs after the path, so names are cleaned like paths. */
export const makeRouteContext = ({ routeName, ...location }: RouteInfo): SelfDescribingContext => {
  const { hash, pathname, search } = cleanLocation(location);
  return {
    data: { hash, pathname, routeName: cleanUrl(routeName) || pathname, search },
    schema: getSchemaURI({ name: 'route', version: '2-0-0' }),
  };
};
