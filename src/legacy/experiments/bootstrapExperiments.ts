import { Map as ImmutableMap } from 'immutable';
import { getForcedGroups } from '@/services/experiments/getForcedGroups';
import { pickGroup } from '@/services/experiments/pickGroup';
import { readSeedIdentity } from '@/services/experiments/readSeedIdentity';
import { getQueryParams } from '../routes/urls';
import { type ExperimentAssignment, setAssignedExperiments } from './assignment';
import { type Definition, fetchExperiments } from './fetchExperiments';

/** The same groups that the newer packages give for the same definitions. */
export const runAssignment = async (definitions: readonly Definition[]): Promise<ExperimentAssignment> => {
  const identity = await readSeedIdentity();
  return ImmutableMap<string, string>().withMutations((assignment) => {
    for (const definition of definitions) {
      const group = pickGroup(definition, identity);
      if (group) assignment.set(definition.name, group);
    }
  });
};

/** Puts the groups that an address names in place of the assigned ones. */
export const forceExperimentGroupAssignment =
  (url: string) =>
  (assignment: ExperimentAssignment): ExperimentAssignment =>
    assignment.merge(getForcedGroups({ isAssigned: (name) => assignment.has(name), params: getQueryParams(url) }));

/** Runs once, before the first screen is drawn. Without definitions every experiment reads "404". */
export const bootstrapExperiments = async ({ initialURL }: { initialURL: string }): Promise<void> => {
  const definitions = await fetchExperiments();
  if (definitions) setAssignedExperiments(forceExperimentGroupAssignment(initialURL)(await runAssignment(definitions)));
};
