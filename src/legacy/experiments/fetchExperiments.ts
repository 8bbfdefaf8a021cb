/*
 * Gets the experiment definitions that the older screens can act on. A development build answers
 * from a constant, without a request; elsewhere the payload is decoded, cut down to known names
 * and, where it fits, to the usual two groups. A response that isn't ok gives null quietly, while
 * a payload of the wrong shape is reported before it gives null. An empty array is different: no
 * known experiment was listed.
 */
import { isRight } from '@/services/codecs/either';
import { reporter } from '@/services/codecs/reporter';
import { t } from '@/services/codecs/t';
import { environment } from '@/services/configuration/configuration';
import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { getDefinitionsUrl } from '@/services/experiments/getDefinitionsUrl';
import { fetch } from '../api/fetch';
import { developmentDefinitions, knownExperiments } from './knownExperiments';

export type Definition = { groups: Readonly<Record<string, unknown>>; name: string };

/**
 * Both keys may be missing, so an incomplete entry doesn't spoil the whole list.
 */
const fileCodec = t.array(t.partial({ groups: t.UnknownRecord, name: t.string }));

/** Leaves out what the screens can't show beside the usual two groups. Groups with other names all stay. */
const keepUsualGroups = ({ groups, name }: Definition): Definition => {
  const usual = name === 'merchant-onboarding' ? ['CONTROL', 'VARIANT'] : ['control', 'variant'];
  // Both need a number: { control: 50, variant: 50, other: 0 } loses `other`, but { control: 100 }
  // stays as it is.
  const isUsual = usual.every((group) => typeof groups[group] === 'number');
  return isUsual
    ? { groups: Object.fromEntries(usual.map((group) => [group, groups[group]])), name }
    : { groups, name };
};

/** The definitions of the experiments that the older screens know; null when they can't be had. */
export const fetchExperiments = async (): Promise<readonly Definition[] | null> => {
  if (environment.development) return developmentDefinitions;

  const { headers, ok, payload, status } = await fetch({ endpoint: getDefinitionsUrl(), method: 'GET' });
  if (!ok) return null;

  const definitions = fileCodec.decode(payload);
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
      extra: { headers, status },
      fingerprint: ['experiments'],
      level: 'warning',
      tags: { scope: 'experiments' },
    },
  });
  return null;
};
