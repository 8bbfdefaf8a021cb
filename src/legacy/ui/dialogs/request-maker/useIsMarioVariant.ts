import { useTestingGroup } from '../../../experiments/assignment';

/** Whether this user sees the request maker's dialogs in their second design. */
export const useIsMarioVariant = (): boolean => useTestingGroup('consumer-request-maker-mario') === 'variant';
