import { isFieldAsyncValidating, isFormAsyncValidating } from '../../../forms/formSelectors';

/** `asyncValidatingSelector()(state, form)`: whether the server is being asked about the form or any field of it. */
export const asyncValidatingSelector = () => isFormAsyncValidating;

/** `asyncValidatingFieldSelector()(state, form, name)`. */
export const asyncValidatingFieldSelector = () => isFieldAsyncValidating;
