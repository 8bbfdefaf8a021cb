import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { type Either, isLeft, left, right } from '@/services/codecs/either';
import { noop } from '@/services/primitives/noop';
import { assignGroups } from './assignGroups';
import type { ExperimentAssignment } from './ExperimentAssignment';
import type { ExperimentDefinition } from './pickGroup';

const nothingAssigned: ExperimentAssignment = {};

const ExperimentsContext = createContext(nothingAssigned);

const doNothing = async () => {};

type ExperimentsProviderProps = {
  children: ReactNode;
  fetchExperiments: () => Promise<Either<unknown, readonly ExperimentDefinition[]>>;
  /** Hears whether there is an assignment. Packages show their screens from then on. */
  onEnd?: (outcome: Either<undefined, undefined>) => Promise<void>;
  onStart?: () => Promise<void>;
  /** Its query may force groups: "?experiment[NAME]=GROUP". */
  url: string;
};

/** Assigns the user's groups once and keeps them. Without definitions every experiment shows its control side. */
export const ExperimentsProvider = ({
  children,
  fetchExperiments,
  onEnd = doNothing,
  onStart = doNothing,
  url,
}: ExperimentsProviderProps) => {
  const [assignment, setAssignment] = useState<ExperimentAssignment>();

  useEffect(() => {
    if (assignment) return;
    let outdated = false;

    const assign = async (): Promise<ExperimentAssignment | undefined> => {
      await onStart();
      const definitions = await fetchExperiments();
      return isLeft(definitions) ? undefined : assignGroups(definitions.right, url);
    };

    const run = async () => {
      const assigned = await assign().catch(noop);
      if (outdated) return;
      if (assigned) setAssignment(assigned);
      await onEnd(assigned ? right(undefined) : left(undefined));
    };

    run().catch(noop);
    return () => {
      outdated = true;
    };
  }, [assignment, fetchExperiments, onEnd, onStart, url]);

  return <ExperimentsContext value={assignment ?? nothingAssigned}>{children}</ExperimentsContext>;
};

/** All groups of this user: the same record until the assignment changes. */
export const useExperiments = (): ExperimentAssignment => useContext(ExperimentsContext);

/** The user's group; "404" while nothing is assigned. */
export const useExperiment = (name: string): string => useExperiments()[name]?.group ?? '404';

export const useFeatureFlag = (name: string): boolean => useExperiment(name).toLowerCase() === 'variant';
