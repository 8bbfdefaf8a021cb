import { getSeededNumber } from './getSeededNumber';

/** Groups with their weights: whole numbers of 0 or more. */
export type ExperimentDefinition = { groups: Readonly<Record<string, number>>; name: string };

const toWeight = (weight: unknown): number => {
  if (typeof weight === 'number' && Number.isInteger(weight) && weight >= 0) return weight;
  throw new Error(`${weight} is no weight for the group of an experiment.`);
};

type Weighted = { groups: Readonly<Record<string, unknown>>; name: string };

/** The group that this identity always gets in this experiment; undefined when no group has any weight. */
export const pickGroup = ({ groups, name }: Weighted, identity: string): string | undefined => {
  const weights = Object.entries(groups).map(([group, weight]) => ({ group, weight: toWeight(weight) }));
  weights.sort((a, b) => (a.group < b.group ? -1 : 1));
  const total = weights.reduce((sum, { weight }) => sum + weight, 0);
  let position = Math.floor(getSeededNumber(`${identity}-${name}`) * total);
  return weights.find(({ weight }) => {
    position -= weight;
    return position < 0;
  })?.group;
};
