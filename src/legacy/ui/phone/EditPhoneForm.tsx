/*
 * Takes a phone number from its first value to the toast that tells how the change went. The form
 * component wraps one of two views, a check with the server runs for the number field, and a
 * submit calls the `updatePhone` of the caller, whose response decides what follows.
 */
import type { ApiResponse } from '../../api/ApiResponse';
import { fields } from '../../constants/fields';
import type { FormName } from '../../constants/forms';
import { httpStatuses } from '../../constants/httpStatuses';
import type { FormValues } from '../../forms/formState';
import { useDispatch } from '../../model/storeBindings';
import { asyncValidatePhone } from '../forms/validation/asyncValidators';
import type { PhoneType } from '../forms/validation/phones';
import { validatePhone } from '../forms/validation/serverValidation';
import { type AsyncChange, type FormBinding, FormHoC } from '../forms/wiring/FormHoC';
import { useToasts } from '../toasts/useToasts';
import { EditPhoneClassicView, type EditPhoneLook } from './EditPhoneClassicView';
import { EditPhoneMarioView } from './EditPhoneMarioView';

/**
 * Made once at module level, since a component created during a render would be mounted anew each
 * time and lose its state.
 */
const EditPhoneView = FormHoC({ asyncChangeFields: [fields.PHONE_NUMBER] })(
  ({ marioVariant, ...props }: EditPhoneLook & FormBinding & { marioVariant: boolean }) => {
    const View = marioVariant ? EditPhoneMarioView : EditPhoneClassicView;
    return <View {...props} />;
  },
);

type Props = EditPhoneLook & {
  form: FormName;
  /** The second design, which only those see who are in its group. */
  marioVariant?: boolean;
  /**
   * Gets the number as it was sent; not called when the update is refused.
   */
  onUpdatePhoneSuccess?: (changed: { phone: string }) => unknown;
  phone: { get(field: 'number'): string };
  /** The only type of number that will do. */
  phoneType?: PhoneType;
  /**
   * A refusal has to come back as a resolved response with `ok` false, because the submit handler
   * branches on that.
   */
  updatePhone: (number: string) => Promise<ApiResponse>;
};

/** Changes a phone number, as the content of a dialog. The form stays open if the server refuses. */
export const EditPhoneForm = ({
  marioVariant = false,
  onUpdatePhoneSuccess,
  phone,
  phoneType,
  updatePhone,
  ...look
}: Props) => {
  const dispatch = useDispatch();
  const { addAlertToast, addSuccessToast } = useToasts();

  // Adds the wanted `phoneType` to the check of an edited number. The check on mount doesn't get
  // it, so a landline that is already there raises no complaint until it is edited.
  const asyncValidateEditPhone = ({ fieldName, props: { asyncErrors }, values }: AsyncChange) =>
    asyncValidatePhone({
      action: (number) => dispatch(validatePhone(number)),
      asyncErrors,
      fieldName,
      phoneType,
      value: values.get(fieldName),
    });

  // While the promise from here is pending, the form counts as submitting and the views keep their
  // buttons off.
  const handleSubmit = async (values: FormValues) => {
    const number = String(values.get(fields.PHONE_NUMBER));
    const response = await updatePhone(number);
    if (response.ok) {
      // The toast comes before the callback, so the message is already in the store when the
      // caller reacts, say by closing the dialog.
      await addSuccessToast({ message: 'toasts.phones.change.success.generic' });
      await onUpdatePhoneSuccess?.({ phone: number });
    } else {
      // Only a 422 blames the number; a 500, for example, gives the generic message. Nothing is
      // reset, so what was typed stays.
      const reason = response.status === httpStatuses.UNPROCESSABLE_ENTITY ? 'invalidNumber' : 'generic';
      await addAlertToast({ message: `toasts.phones.change.alert.${reason}` });
    }
  };

  return (
    <EditPhoneView
      {...look}
      asyncValidate={asyncValidateEditPhone}
      initialValues={{ [fields.PHONE_NUMBER]: phone.get('number') }}
      marioVariant={marioVariant}
      onSubmit={handleSubmit}
    />
  );
};
