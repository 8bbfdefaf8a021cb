/*
 * Draws the consent as a checkbox with its error below. Both get the same `name`, also when a
 * caller replaces it, since the message would otherwise belong to another field.
 */
import type { ComponentProps } from 'react';
import { fields } from '../../../constants/fields';
import type { FormName } from '../../../constants/forms';
import { Column } from '../../layout/boxes';
import { TranslatedBodySmall } from '../../typography/translatedTexts';
import { FieldError } from '../input/FieldError';
import { Checkbox } from '../options/Checkbox';
import { validateRequiredCheckbox } from '../validation/validateRequiredCheckbox';

/**
 * Leaving out `validate`, or passing undefined, brings back the default and so keeps the consent
 * mandatory. Only a validator that finds nothing, such as `noop`, lifts that.
 */
type Props = Partial<Pick<ComponentProps<typeof Checkbox>, 'name' | 'validate'>> & { form: FormName };

/** The consent to promotional e-mail. `validate={noop}` makes it a free choice. */
export const EmailContactPolicy = ({
  form,
  name = fields.EMAIL_CONTACT_POLICY,
  validate = validateRequiredCheckbox,
}: Props) => (
  <Column grow={0} shrink={0}>
    <Checkbox name={name} validate={validate}>
      <TranslatedBodySmall translationId="global.forms.emailContactPolicy" />
    </Checkbox>
    <FieldError form={form} name={name} />
  </Column>
);
