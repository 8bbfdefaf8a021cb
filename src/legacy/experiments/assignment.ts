import { Map as ImmutableMap } from 'immutable';

/** The group that each experiment gives this user, by the experiment's name. */
export type ExperimentAssignment = ImmutableMap<string, string>;

let assigned: ExperimentAssignment = ImmutableMap();

export const getAssignedExperiments = (): ExperimentAssignment => assigned;

export const setAssignedExperiments = (assignment: ExperimentAssignment): void => {
  assigned = assignment;
};

/** "404" for an experiment that gives no group. Settled before the first screen is drawn, and fixed from then on. */
export const getAssignedExperimentGroup = (name: string): string => assigned.get(name) || '404';

export const useTestingGroup = getAssignedExperimentGroup;
