/*
 * Puts the fields for a new credit card into a dialog's form, under a title and with the list of
 * card kinds inside. `FormHoC` supplies `form` and `handleSubmit`, and the two flags go straight
 * on to the card fields. The `CreditCard` used here is the one from `./form`, not the component
 * that shows a stored card.
 */
import { forms } from '../../constants/forms';
import { DialogTitle } from '../dialogs/dialogTexts';
import { type FormBinding, FormHoC } from '../forms/wiring/FormHoC';
import { FormWrapper } from '../forms/wiring/FormWrapper';
import { Column } from '../layout/boxes';
import { sizesInt } from '../theme/sizes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { CreditCardsList } from './CreditCardsList';
import { CreditCard } from './form/CreditCard';

type Props = { cardPersistedDisabled: boolean; cardPrimaryDisabled: boolean };

/**
 * `form` is handed down with the fields, while `handleSubmit` goes to the wrapper alone, as there
 * is no button here to give it to.
 */
const AddCreditCard = ({ cardPersistedDisabled, cardPrimaryDisabled, form, handleSubmit }: Props & FormBinding) => (
  <Column>
    <FormWrapper onSubmit={handleSubmit}>
      <DialogTitle translationId="global.generic.card.add" />
      <CreditCard form={form} persistedDisabled={cardPersistedDisabled} primaryDisabled={cardPrimaryDisabled}>
        <CreditCardsList size={sizesInt.PX_32} />
      </CreditCard>
    </FormWrapper>
  </Column>
);

/** Adds a card. The host has the button, which submits the form by its id, and has the provider read the card. */
export const AddCreditCardForm = DisplayNameHoC('AddCreditCardForm')(
  FormHoC({ enableReinitialize: true, form: forms.ADD_CARD })(AddCreditCard),
);
