import type { ComponentType } from 'react';
import type { FormName } from '../../../constants/forms';
import { getFieldValue } from '../../../forms/formSelectors';
import { useFieldMeta } from '../../../forms/useFieldMeta';
import { useSelector } from '../../../model/storeBindings';
import { isValidField, shouldErrorBeShown } from '../../../utils/fieldFeedback';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import type { TextValues } from '../../typography/TranslationHoC';
import type { Without } from '../../Without';

export type FieldMetaOptions = {
  form: FormName;
  name: string;
  disabled?: boolean;
  readOnly?: boolean;
  /** Keeps silent until the form was sent in vain. */
  errorShouldBeShownOnlyAfterSubmission?: boolean;
  /** The server judges the field, too: its errors show while the user types, and never while it is being asked. */
  shouldAsyncValidateInput?: boolean;
};

/** What the fields of the older kit draw from. */
export type FormFieldMeta = {
  /** The text to show; empty while there is nothing to complain of. */
  error: { translationId?: string; translationValues?: TextValues };
  hasError: boolean;
  /** Whether more than blanks was entered. */
  hasValue: boolean;
  /** Whether the server is being asked about the field. */
  asyncValidating: boolean;
  disabled: boolean;
  name: string;
  shouldAsyncValidateInput: boolean;
};

/** Works inside and outside of the form. */
export const useFormFieldMeta = ({
  disabled = false,
  errorShouldBeShownOnlyAfterSubmission,
  form,
  name,
  readOnly = false,
  shouldAsyncValidateInput = false,
}: FieldMetaOptions): FormFieldMeta => {
  const value = useSelector((state) => getFieldValue(state, form, name));
  const meta = useFieldMeta(form, name);
  const hasError = shouldErrorBeShown({ errorShouldBeShownOnlyAfterSubmission, meta, shouldAsyncValidateInput, value });
  const hasValue = isValidField(value) !== '';
  return {
    asyncValidating: shouldAsyncValidateInput && meta.asyncValidating && hasValue,
    disabled: disabled || readOnly || meta.submitting,
    error: hasError ? { translationId: meta.error?.id, translationValues: meta.error?.values } : {},
    hasError,
    hasValue,
    name,
    shouldAsyncValidateInput,
  };
};

/** Gives a field what `useFormFieldMeta` tells. */
export const FormFieldMetaHoC = <Props extends object>(Field: ComponentType<Props & FormFieldMeta>) => {
  const WithFieldMeta = ({
    errorShouldBeShownOnlyAfterSubmission,
    readOnly,
    ...props
  }: Without<Props, keyof FormFieldMeta> & FieldMetaOptions) => {
    const meta = useFormFieldMeta({ ...props, errorShouldBeShownOnlyAfterSubmission, readOnly });
    return <Field {...(props as unknown as Props)} {...meta} />;
  };
  return DisplayNameHoC(`FormFieldMetaHoC(${Field.displayName || Field.name || 'Unknown'})`)(WithFieldMeta);
};

export const FieldMetaHoC = FormFieldMetaHoC;
