import { useRef } from 'react';
import { useController } from 'react-hook-form';
import { TextInput } from '@/design/kelvora-ui/TextInput';
import type { EmailFields } from '../../forms/accountRequests';
import { useEmailValidation } from '../../forms/useEmailValidation';
import { useTranslation } from '../../providers/translations';

type Props = {
  /** The id of the text that stands in the empty field. */
  placeholder: string;
};

/** The field "email" of the form around it. */
export const EmailField = ({ placeholder }: Props) => {
  const { loading, validate } = useEmailValidation();
  const checked = useRef<string>(undefined);

  /** An address is checked once. Whoever sends it all the same leaves the judgement to the request itself. */
  const asyncValidate = (value: string) => {
    if (value === checked.current) return undefined;
    checked.current = value;
    return validate(value);
  };

  const { field, fieldState, formState } = useController<EmailFields, 'email'>({
    name: 'email',
    rules: { required: true, validate: { asyncValidate } },
  });
  return (
    <TextInput
      ref={field.ref}
      name="email"
      type="email"
      autoComplete="email"
      label={useTranslation({ id: 'email.input.label' })}
      placeholder={useTranslation({ id: placeholder })}
      errorMessage={useTranslation({ id: 'login.form.input.email.error.message' })}
      disabled={formState.isSubmitting}
      invalid={fieldState.invalid && !loading}
      showSuccessWhenValid={!fieldState.invalid && !loading}
      value={field.value}
      onChange={field.onChange}
    />
  );
};
