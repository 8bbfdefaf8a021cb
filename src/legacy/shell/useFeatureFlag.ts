import { getAssignedExperimentGroup } from '../experiments/assignment';

/** Whether an experiment shows this user the new variant. The newer packages ask their own provider. */
export const useFeatureFlag = (experiment: string): boolean =>
  getAssignedExperimentGroup(experiment).toLowerCase() === 'variant';
