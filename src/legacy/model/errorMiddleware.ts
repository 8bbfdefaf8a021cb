import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { noop } from '@/services/primitives/noop';
import { isFormAction } from '../forms/formActions';
import type { Middleware, PlainAction } from './Dispatch';
import { errorLevels, errorScopes } from './errorVocabulary';
import { FATAL_ERROR_RAISED, throwFatalError } from './fatalErrors';
import { getStateSnapshot } from './getStateSnapshot';
import { REQUEST_MAKER_OAUTH2_AUTHORIZATION_CODE } from './slices/requestMaker';

/** What was typed or gives access is not reported: of such actions the type must do. */
const describe = (action: PlainAction): PlainAction =>
  isFormAction(action) || action.type === REQUEST_MAKER_OAUTH2_AUTHORIZATION_CODE ? { type: action.type } : action;

/** Shows the fatal-error screen when a reducer fails, and reports the failure. */
export const errorMiddleware: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (given) => {
    const action = given as PlainAction;
    try {
      next(action);
    } catch (error) {
      const { type } = action;
      // A reducer that fails on every action fails on this one too: raising it again would never end.
      if (type !== FATAL_ERROR_RAISED) dispatch(throwFatalError()).catch(noop);
      captureSentryException({
        error,
        options: {
          extra: { action: describe(action), state: getStateSnapshot(getState()) },
          fingerprint: ['store', type],
          level: errorLevels.ERROR,
          tags: { scope: errorScopes.STORE },
        },
      });
      throw error;
    }
  };
