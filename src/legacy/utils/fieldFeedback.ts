import { trim } from './text';

type FieldState = {
  asyncValidating?: boolean;
  invalid?: boolean;
  submitFailed?: boolean;
  touched?: boolean;
  visited?: boolean;
};

/** The text that the server is asked about; an empty one is not asked about. */
export const isValidField = (value: unknown): string => trim(value);

type ErrorOptions = {
  errorShouldBeShownOnlyAfterSubmission?: boolean;
  meta: FieldState;
  /** Whether the server judges the field, too. */
  shouldAsyncValidateInput?: boolean;
  value?: unknown;
};

/**
 * A plain field shows its error once it was left. One that the server judges shows it as soon as something is typed, but
 * never while the server is being asked.
 */
export const shouldErrorBeShown = ({
  errorShouldBeShownOnlyAfterSubmission = false,
  meta: { asyncValidating = false, invalid = false, submitFailed = false, touched = false, visited = false },
  shouldAsyncValidateInput = false,
  value,
}: ErrorOptions): boolean => {
  if (!invalid || (errorShouldBeShownOnlyAfterSubmission && !submitFailed)) {
    return false;
  }
  if (!shouldAsyncValidateInput) {
    return touched;
  }
  return !asyncValidating && ((visited && isValidField(value) !== '') || touched || submitFailed);
};

/** Whether a field shows the mark of a passed check. */
export const shouldAsyncValidationFeedbackBeShown = ({
  meta: { asyncValidating = false, invalid = false },
  shouldAsyncValidateInput = false,
  value,
}: Omit<ErrorOptions, 'errorShouldBeShownOnlyAfterSubmission'>): boolean =>
  shouldAsyncValidateInput && !asyncValidating && !invalid && isValidField(value) !== '';
