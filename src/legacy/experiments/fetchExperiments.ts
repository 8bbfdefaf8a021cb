import { isLeft, isRight } from '@/services/codecs/either';
import { reporter } from '@/services/codecs/reporter';
import { t } from '@/services/codecs/t';
import { environment } from '@/services/configuration/configuration';
import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { getDefinitionsUrl } from '@/services/experiments/getDefinitionsUrl';
import { send } from '@/services/rest-api/request';
import { developmentDefinitions, knownExperiments } from './knownExperiments';

export type Definition = { groups: Readonly<Record<string, unknown>>; name: string };

const fileCodec = t.array(t.partial({ groups: t.UnknownRecord, name: t.string }));

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** Leaves out what the screens can't show beside the usual two groups. Groups with other names all stay. */
const keepUsualGroups = ({ groups, name }: Definition): Definition => {
  const usual = name === 'merchant-onboarding' ? ['CONTROL', 'VARIANT'] : ['control', 'variant'];
  const isUsual = usual.every((group) => typeof groups[group] === 'number');
  return isUsual
    ? { groups: Object.fromEntries(usual.map((group) => [group, groups[group]])), name }
    : { groups, name };
};

/** The definitions of the experiments that the older screens know; null when they can't be had. */
export const fetchExperiments = async (): Promise<readonly Definition[] | null> => {
  if (environment.development) return developmentDefinitions;

  const options = { cache: 'no-store', credentials: 'same-origin' } as const;
  const answer = await send({ options, url: getDefinitionsUrl() })();
  if (isLeft(answer)) return null;

  const { data, response } = answer.right;
  const definitions = fileCodec.decode(parse(data));
  if (isRight(definitions)) {
    return definitions.right.flatMap(({ groups = {}, name }) =>
      name && knownExperiments.includes(name) ? [keepUsualGroups({ groups, name })] : [],
    );
  }

  const report = reporter(definitions);
  if (!environment.production) console.error(report);
  await captureSentryException({
    error: new Error(report),
    options: {
      extra: { headers: response.headers, status: response.status },
      fingerprint: ['experiments'],
      level: 'warning',
      tags: { scope: 'experiments' },
    },
  });
  return null;
};
