/*
 * Lists the cards in the store as choices of one form field and submits the id of the chosen one.
 * The list is read on render, so cards that arrive after the form has been drawn appear as new
 * choices.
 */
import { fields } from '../../constants/fields';
import { forms } from '../../constants/forms';
import { cardsSelector } from '../../model/selectors/cards';
import { useSelector } from '../../model/storeBindings';
import { ChoiceRow, type ChoiceRowProps } from '../billing/ChoiceRow';
import { type FormBinding, FormHoC } from '../forms/wiring/FormHoC';
import { FormWrapper } from '../forms/wiring/FormWrapper';
import { Column } from '../layout/boxes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { CreditCard } from './CreditCard';

/**
 * `name` follows the spread, so the choices share one field whatever a caller passes in.
 */
export const CreditCardId = (props: ChoiceRowProps) => <ChoiceRow {...props} name={fields.CREDIT_CARD} />;

const selectCards = cardsSelector();

/**
 * The card's id is both key and value, so choosing card 2 submits `{ creditCard: '2' }`.
 */
const SelectCreditCard = ({ handleSubmit }: FormBinding) => (
  <Column>
    <FormWrapper onSubmit={handleSubmit}>
      {useSelector(selectCards).map((card) => (
        <CreditCardId key={card.get('id')} value={card.get('id')}>
          <CreditCard card={card} hideSetAsPrimaryAction />
        </CreditCardId>
      ))}
    </FormWrapper>
  </Column>
);

/** Chooses one of the stored cards. The host has the button, which submits the form by its id. */
export const SelectCreditCardForm = DisplayNameHoC('SelectCreditCardForm')(
  FormHoC({ enableReinitialize: true, form: forms.SELECT_CARD })(SelectCreditCard),
);
