/*
 * Builds both name fields with one factory and pairs them in a `Double`, which stacks them in
 * narrow windows. `FullName` splits the keyboard settings between them: the first field has the
 * NEXT return key whatever the caller asks for, while `autoSubmit` and the caller's
 * `returnKeyType` reach the last field alone, where the pair ends.
 */
import type { ComponentProps } from 'react';
import { fields } from '../../../constants/fields';
import { inputTypes, returnKeyTypes } from '../../../constants/inputTypes';
import { validateMandatoryField } from '../../../utils/validators';
import { Column } from '../../layout/boxes';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import { FieldError } from '../input/FieldError';
import { FieldLabel } from '../input/FieldLabel';
import { FieldSuggestion } from '../input/FieldSuggestion';
import { Input } from '../input/Input';
import { autoComplete } from '../input/inputVocabulary';
import { Double, Inline } from './Double';

type Props = Pick<
  ComponentProps<typeof Input>,
  'autoSubmit' | 'form' | 'innerRef' | 'onSubmitEditing' | 'returnKeyType'
>;

/**
 * Gives a component, so it has to be called once, at module level. Called during a render it would
 * give a new component type each time, and React would mount the input anew and lose its focus.
 */
const nameField = (
  options: Pick<ComponentProps<typeof Input>, 'autoComplete' | 'name' | 'placeholderId'> & { labelId: string },
) => {
  // The label's id is taken out here, so that the rest can be spread onto the input as it is.
  const { labelId, ...field } = options;
  // The order of the spreads matters: the fixed options come after the props, and type and
  // validator after both, so no caller can change a field's name or make it optional.
  return (props: Props) => (
    <Column grow={0} shrink={0}>
      <FieldLabel htmlFor={field.name} translationId={labelId} />
      <Input {...props} {...field} type={inputTypes.TEXT} validate={validateMandatoryField} />
      <FieldError form={props.form} name={field.name} />
    </Column>
  );
};

export const FirstName = DisplayNameHoC('Organisms.Form.FullName.FirstName')(
  nameField({
    autoComplete: autoComplete.FIRST_NAME,
    labelId: 'global.forms.name.label',
    name: fields.NAME,
    placeholderId: 'global.forms.name.placeholder',
  }),
);

export const LastName = DisplayNameHoC('Organisms.Form.FullName.LastName')(
  nameField({
    autoComplete: autoComplete.LAST_NAME,
    labelId: 'global.forms.surname.label',
    name: fields.SURNAME,
    placeholderId: 'global.forms.surname.placeholder',
  }),
);

/** First name and surname, both mandatory. */
export const FullName = DisplayNameHoC('Organisms.Form.FullName')(
  ({ autoSubmit, returnKeyType, suggestionId, ...props }: Props & { suggestionId?: string }) => (
    <Column grow={0} shrink={0}>
      <Double>
        <Inline spaced>
          <FirstName {...props} returnKeyType={returnKeyTypes.NEXT} />
        </Inline>
        <Inline>
          <LastName {...props} autoSubmit={autoSubmit} returnKeyType={returnKeyType} />
        </Inline>
      </Double>
      <FieldSuggestion translationId={suggestionId} />
    </Column>
  ),
);
