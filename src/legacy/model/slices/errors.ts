/*
 * Keeps one error type for each context, the app and the request maker, both starting at NO_ERROR.
 * Raising and resetting are the same operation with a different type.
 */
import { Map as ImmutableMap, type MapOf } from 'immutable';
import { createReducer } from '../createReducer';
import { type ErrorContext, type ErrorType, errorTypes } from '../errorVocabulary';
import { FATAL_ERROR_RAISED, FORM_NOT_FOUND_ERROR_RAISED, RESET_ERROR } from '../fatalErrors';

export type ErrorsModel = MapOf<Record<ErrorContext, ErrorType>>;

const initialErrors: ErrorsModel = ImmutableMap({ app: errorTypes.NO_ERROR, requestMaker: errorTypes.NO_ERROR });

/**
 * Builds a handler that writes a fixed type under the payload's context. A fatal error in
 * requestMaker leaves app untouched.
 */
const become =
  (errorType: ErrorType) =>
  (errors: ErrorsModel, { errorContext }: { errorContext: ErrorContext }): ErrorsModel =>
    errors.set(errorContext, errorType);

/** Which part of the app has failed as a whole. */
export const errorsReducer = createReducer(initialErrors, {
  [FATAL_ERROR_RAISED]: become(errorTypes.FATAL),
  [FORM_NOT_FOUND_ERROR_RAISED]: become(errorTypes.FORM_NOT_FOUND),
  [RESET_ERROR]: become(errorTypes.NO_ERROR),
});
