/*
 * Makes the thunks that ask the server about a single value and resolve to its answer. Phone, tax
 * code and VAT code share one maker and differ in route, body field and action type; the email
 * thunk passes on its request's answer directly.
 */
import type { ApiRoute } from '../../../api/ApiAction';
import { createThunk } from '../../../model/createThunk';

export const PHONE_VALIDATED = 'PHONE_VALIDATED';
export const TAX_CODE_VALIDATED = 'TAX_CODE_VALIDATED';
export const VAT_CODE_VALIDATED = 'VAT_CODE_VALIDATED';

/** Whether the value is a valid one stands in the answer's payload; no reducer keeps it. */
const validationOf = (type: string, name: 'PHONE' | 'TAX_CODE' | 'VAT_CODE', field: string) =>
  createThunk((value: string) => async ({ dispatch }) => {
    const route: ApiRoute = { domain: 'validate', name };
    const response = await dispatch({ API: { auth: false, body: { [field]: value }, route } });
    // Tells only that the request went through: an answer that calls the value invalid dispatches
    // it as well.
    if (response.ok) await dispatch({ type });
    // Failed answers are returned too, so the caller can tell a failed request from a bad value.
    return response;
  })({ name: 'VALIDATE' });

export const validatePhone = validationOf(PHONE_VALIDATED, 'PHONE', 'phoneNumber');
export const validateTaxCode = validationOf(TAX_CODE_VALIDATED, 'TAX_CODE', 'taxCode');
export const validateVatCode = validationOf(VAT_CODE_VALIDATED, 'VAT_CODE', 'vatCode');

export const validateEmail = createThunk(
  (emailAddress: string) =>
    ({ dispatch }) =>
      dispatch({ API: { auth: false, body: { emailAddress }, route: { domain: 'validate', name: 'EMAIL' } } }),
)({ name: 'EMAIL_VALIDATED', observable: true });
