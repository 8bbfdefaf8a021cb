import { t } from '@/services/codecs/t';
import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { fetchExperiments } from './fetchExperiments';

const groupsCodec = t.type({ control: t.number, variant: t.number });

/**
 * The fetcher of a package that takes part in these experiments. Development builds get the weights given here; where both
 * are 0, the experiment gives no group there.
 */
export const createExperimentsFetcher = (experiments: Readonly<Record<string, t.TypeOf<typeof groupsCodec>>>) =>
  fetchExperiments({
    decoders: Object.keys(experiments).map((name) => t.type({ groups: groupsCodec, name: t.literal(name) })),
    getDevelopmentDefinition: async () => Object.entries(experiments).map(([name, groups]) => ({ groups, name })),
    logger: ({ error }) => {
      captureSentryException({
        error,
        options: { fingerprint: ['experiments'], level: 'warning', tags: { scope: 'experiments' } },
      });
    },
  });
