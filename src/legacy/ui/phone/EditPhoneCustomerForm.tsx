/*
 * Wraps the general phone form for one request: it fills in the props that its own type leaves out
 * and leaves checks and toasts to `EditPhoneForm`.
 */
import { type ComponentProps, useState } from 'react';
import { type FormName, forms } from '../../constants/forms';
import { useDispatch } from '../../model/storeBindings';
import { updateRequestPhone } from '../../model/thunks/customerRequests';
import { phoneTypes } from '../forms/validation/phones';
import { EditPhoneForm } from './EditPhoneForm';

type Props = Omit<ComponentProps<typeof EditPhoneForm>, 'form' | 'goBack' | 'phoneType' | 'updatePhone'> & {
  onBack?: () => void;
  requestId: string;
};

/** Changes the number that a customer gave with a request; it has to be a mobile one. */
export const EditPhoneCustomerForm = ({ onBack, requestId, ...props }: Props) => {
  const dispatch = useDispatch();
  // The id keeps the values of two requests apart in the store: request 7 gets `change-phone-7`.
  // As initial state, the name stays the same while the component is mounted.
  const [form] = useState<FormName>(`${forms.CHANGE_PHONE}-${requestId}`);
  return (
    <EditPhoneForm
      {...props}
      form={form}
      goBack={onBack}
      phoneType={phoneTypes.MOBILE}
      updatePhone={(number) => dispatch(updateRequestPhone({ id: requestId, number }))}
    />
  );
};
