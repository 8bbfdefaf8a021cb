import { cryptography } from '@/device/cryptography';
import type { PlainAction } from './Dispatch';

/** `name` is the type of the commit and revert actions, `type` marks the step for the reducer of the entities. */
export const optimisticActions = {
  BEGIN: { name: 'BEGIN', type: 'optimistic/BEGIN' },
  COMMIT: { name: 'COMMIT', type: 'optimistic/COMMIT' },
  REVERT: { name: 'REVERT', type: 'optimistic/REVERT' },
} as const;

/**
 * The three actions of one optimistic change: dispatch `begin` before the call, then `commit` or `revert`. With the
 * transaction id alone it gives the end of a change that was begun elsewhere.
 */
export const getOptimisticActions = ({
  action = { type: optimisticActions.BEGIN.name },
  transactionId = cryptography.uuid(),
}: {
  action?: PlainAction;
  transactionId?: string;
}) => {
  const step = ({ type }: { type: string }) => ({ optimistic: { transactionId, type } });
  return {
    begin: { ...action, meta: { ...(action.meta ?? {}), ...step(optimisticActions.BEGIN) } },
    commit: { type: optimisticActions.COMMIT.name, meta: step(optimisticActions.COMMIT) },
    revert: { type: optimisticActions.REVERT.name, meta: step(optimisticActions.REVERT) },
  };
};
