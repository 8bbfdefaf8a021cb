/*
 * Draws the fields for adding a card: a mandatory name, the provider's card field and two
 * checkboxes, one to keep the card and one to make it primary. The name and the boxes belong to
 * the form named by `form`, while the card field takes no part in it. The boxes uphold one rule
 * together, that primary implies persisted: each corrects the other's field when its own new value
 * would break it. A host may disable either box and add children below.
 */
import type { ReactNode } from 'react';
import { fields } from '../../../constants/fields';
import type { FormName } from '../../../constants/forms';
import { inputTypes } from '../../../constants/inputTypes';
import { change } from '../../../forms/formActions';
import { useDispatch } from '../../../model/storeBindings';
import { validateMandatoryField } from '../../../utils/validators';
import { FormGroup } from '../../forms/FormGroup';
import { FieldError } from '../../forms/input/FieldError';
import { FieldLabel } from '../../forms/input/FieldLabel';
import { Input } from '../../forms/input/Input';
import { autoComplete } from '../../forms/input/inputVocabulary';
import { Checkbox } from '../../forms/options/Checkbox';
import { Column, Row } from '../../layout/boxes';
import { TranslatedBodySmall, TranslatedLead } from '../../typography/translatedTexts';
import { StripeCardElement } from './StripeCardElement';

const CreditCardName = ({ form }: { form: FormName }) => {
  // Input and error message get the same pair of form and name, so the message is that of this
  // input.
  const field = { form, name: fields.CREDIT_CARD_NAME };
  return (
    <>
      <FieldLabel htmlFor={field.name} translationId="global.forms.creditCard.name.label" />
      <Input
        {...field}
        autoComplete={autoComplete.CREDIT_CARD_NAME}
        placeholderId="global.forms.creditCard.name.placeholder"
        type={inputTypes.TEXT}
        validate={validateMandatoryField}
      />
      <FieldError {...field} />
    </>
  );
};

type ChoiceProps = { disabled: boolean; form: FormName };

/** Only a card that is kept can be the one that is charged by default. */
const CreditCardSave = ({ disabled, form }: ChoiceProps) => {
  // Unticking clears PRIMARY, while ticking leaves it as it is. With both ticked, one press here
  // ends at persisted false and primary false.
  const dispatch = useDispatch();
  return (
    <Checkbox
      disabled={disabled}
      name={fields.PERSISTED}
      onChange={(isSaved) => !isSaved && dispatch(change(form, fields.PRIMARY, false))}
    >
      <TranslatedBodySmall secondary={disabled} translationId="global.forms.creditCard.save" />
    </Checkbox>
  );
};

/**
 * The other half of the rule: ticking sets PERSISTED, unticking leaves it. The two handlers can't
 * chase each other, as this one sends true and the other acts on false, and the reverse.
 * `disabled` stops just the box it is given to, so ticking this one sets PERSISTED even where the
 * box for keeping the card is disabled.
 */
const CreditCardPrimary = ({ disabled, form }: ChoiceProps) => {
  const dispatch = useDispatch();
  return (
    <Checkbox
      disabled={disabled}
      name={fields.PRIMARY}
      onChange={(isPrimary) => isPrimary && dispatch(change(form, fields.PERSISTED, true))}
    >
      <TranslatedBodySmall secondary={disabled} translationId="global.actions.setCardAsPrimary" />
    </Checkbox>
  );
};

type Props = { children?: ReactNode; form: FormName; persistedDisabled?: boolean; primaryDisabled?: boolean };

/** What a new card is added with, within any form. */
export const CreditCard = ({ children, form, persistedDisabled = false, primaryDisabled = false }: Props) => (
  <Column grow={0} shrink={0}>
    <FormGroup>
      <CreditCardName form={form} />
    </FormGroup>
    <FormGroup>
      <TranslatedLead bold style={{ paddingBottom: 8 }} translationId="global.forms.creditCard.details" />
      <StripeCardElement />
    </FormGroup>
    <FormGroup>
      <Row flexWrap="wrap">
        <Column grow={0} shrink={0} style={{ paddingRight: 16 }}>
          <CreditCardSave disabled={persistedDisabled} form={form} />
        </Column>
        <Column grow={0} shrink={0}>
          <CreditCardPrimary disabled={primaryDisabled} form={form} />
        </Column>
      </Row>
    </FormGroup>
    {children}
  </Column>
);
