import { createExperimentsFetcher } from '@/services/experiments/createExperimentsFetcher';
import { useFeatureFlag } from '@/services/experiments/ExperimentsProvider';

const experiments = {
  /** Gives every page its newer look. */
  'beta-s-login-rebranding': { control: 0, variant: 100 },
  /** Changes three pages of the classic look, and takes away the one that confirms a request for a new password. */
  'marketplace-rebranding-auth-pages': { control: 100, variant: 0 },
};

export const fetchAuthExperiments = createExperimentsFetcher(experiments);

export const useAuthFeatureFlag = (name: keyof typeof experiments): boolean => useFeatureFlag(name);
