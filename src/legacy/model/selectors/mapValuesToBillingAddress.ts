import { fields } from '../../constants/fields';
import { activityTypes } from '../../constants/merchants';

type Values = { get(name: string): unknown };

/** The body of a billing address. Fiscal codes go along only where the country asks for them. */
export const mapValuesToBillingAddress = ({
  paymentTaxCodeRequired,
  paymentVatCodeRequired,
  values,
}: {
  /** Both by activity type. */
  paymentTaxCodeRequired: Values;
  paymentVatCodeRequired: Values;
  values: Values;
}) => {
  const taxCode = paymentTaxCodeRequired.get(activityTypes.PRIVATE) && values.get(fields.TAX_CODE);
  const vatCode = paymentVatCodeRequired.get(activityTypes.COMPANY) && values.get(fields.VAT_CODE);
  return {
    city: values.get(fields.CITY),
    country: values.get(fields.COUNTRY),
    name: values.get(fields.BILL_TO),
    province: values.get(fields.PROVINCE),
    streetAddress: values.get(fields.STREET_ADDRESS),
    streetNumber: values.get(fields.STREET_NUMBER),
    zipCode: values.get(fields.ZIP_CODE),
    ...(taxCode ? { taxCode } : {}),
    ...(vatCode ? { vatCode } : {}),
  };
};
