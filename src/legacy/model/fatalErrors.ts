/*
 * Builds the actions that raise or clear an error for one context of the app.
 */
import { type ErrorContext, errorContexts } from './errorVocabulary';

export const FATAL_ERROR_RAISED = 'FATAL_ERROR_RAISED';
export const FORM_NOT_FOUND_ERROR_RAISED = 'FORM_NOT_FOUND_ERROR_RAISED';
export const RESET_ERROR = 'RESET_ERROR';

type Where = { errorContext?: ErrorContext };

/**
 * Both the argument and its field have a default, so `throwFatalError()`, as the error middleware
 * calls it, concerns the whole app.
 */
export const throwFatalError = ({ errorContext = errorContexts.APP }: Where = {}) => ({
  type: FATAL_ERROR_RAISED,
  payload: { errorContext },
});

export const throwFormNotFoundError = ({ errorContext }: Required<Where>) => ({
  type: FORM_NOT_FOUND_ERROR_RAISED,
  payload: { errorContext },
});

/** Unlike its two sisters it takes the context itself. */
export const resetError = (errorContext: ErrorContext) => ({ type: RESET_ERROR, payload: { errorContext } });
