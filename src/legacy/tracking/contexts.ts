import {
  makeClientContext,
  makeExperimentContexts,
  makeFingerprintContext,
  makeI18nContext,
  makeRouteContext,
} from '@/services/tracking/contexts';
import { getSchemaURI, type SelfDescribingContext } from '@/services/tracking/getSchemaURI';
import { APPLICATION_PLATFORM, APPLICATION_VERSION } from '../environment/environment';
import { getAssignedExperiments } from '../experiments/assignment';
import { currentRoute } from './currentRoute';

const clientContext = makeClientContext({ platform: APPLICATION_PLATFORM, version: APPLICATION_VERSION });

/** Only a web page knows the campaign that brought the user. */
const utmContext: SelfDescribingContext = { data: {}, schema: getSchemaURI({ name: 'utm', version: '1-0-1' }) };

let experimentContexts: SelfDescribingContext[] | undefined;

/** Fixed by the first event of the run: all events of a run then tell of the same groups. */
const getExperimentContexts = (): SelfDescribingContext[] => {
  experimentContexts ??= makeExperimentContexts(
    getAssignedExperiments()
      .map((group) => ({ group }))
      .toObject(),
  );
  return experimentContexts;
};

/** What goes with every event of the older screens. */
export const getSnowplowContexts = async ({ country }: { country: string }): Promise<SelfDescribingContext[]> => {
  const experiments = getExperimentContexts();
  const fingerprint = await makeFingerprintContext();
  return [
    clientContext,
    fingerprint,
    makeI18nContext(country),
    utmContext,
    ...experiments,
    makeRouteContext(currentRoute.info),
  ];
};
