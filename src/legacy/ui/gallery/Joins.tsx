/*
 * Shows the phone, card and billing address components together with the forms and dialogs that
 * hold them. On mount an effect fills the shared store with sample cards and addresses, and the
 * single cards on the page are drawn from what a selector reads back. A table links each dialog id
 * to a component: the same id labels the button, opens the dialog, and tells the phone and card
 * dialogs which variant to draw.
 */
import { fromJS, type List, Map } from 'immutable';
import { Fragment, useEffect } from 'react';
import type { Card } from '../../api/resources/cards';
import { fields } from '../../constants/fields';
import { forms } from '../../constants/forms';
import { returnKeyTypes } from '../../constants/inputTypes';
import { setAssignedExperiments } from '../../experiments/assignment';
import { Form } from '../../forms/Form';
import { submit } from '../../forms/submit';
import type { BillingAddresses } from '../../model/entities/billingAddresses/billingAddressesReducer';
import { CARDS_GOT } from '../../model/entities/cards/cardActions';
import { cardsSelector } from '../../model/selectors/cards';
import { useDispatch, useSelector } from '../../model/storeBindings';
import { SelectBillingAddressForm } from '../billing/SelectBillingAddressForm';
import { DefaultButton, PrimaryButton } from '../buttons/buttons';
import { AddCreditCardForm } from '../cards/AddCreditCardForm';
import { CreditCard } from '../cards/CreditCard';
import { CreditCardsList } from '../cards/CreditCardsList';
import { SelectCreditCardForm } from '../cards/SelectCreditCardForm';
import { Dialog } from '../dialogs/Dialog';
import { DialogToolbar } from '../dialogs/DialogToolbar';
import { DialogActionsBordered, DialogBodyScrollable } from '../dialogs/sections';
import { Dialog as TemplateDialog } from '../dialogs/template/Dialog';
import { useDialogs } from '../dialogs/useDialogs';
import { DontShowAgainForm } from '../phone/DontShowAgainForm';
import { EditPhoneCustomerForm } from '../phone/EditPhoneCustomerForm';
import { EditPhoneForm } from '../phone/EditPhoneForm';
import { Phone } from '../phone/Phone';
import { useToasts } from '../toasts/useToasts';
import { Body } from '../typography/texts';
import { TranslatedLead } from '../typography/translatedTexts';
import { Specimen } from './Specimen';

/**
 * Common values spread into each sample below. Keys written after the spread win, so the second
 * card ends up expired in 2024, while the other two keep 2031 and false.
 */
const card = { expired: false, expiringMonth: '9', expiringYear: '2031', name: 'Marco Rinaldi', primary: false };
/**
 * fromJS converts the objects inside the array too, which is why a card is read with
 * stored.get('id'). The double cast hides the shape from the type checker, so a misspelt key here
 * would surface only at run time.
 */
const cards = fromJS([
  { ...card, brand: 'Visa', id: '1', last4Digits: '4242', primary: true },
  { ...card, brand: 'MasterCard', expired: true, expiringYear: '2024', id: '2', last4Digits: '5100' },
  { ...card, brand: 'American Express', expiringMonth: '12', id: '3', last4Digits: '0005' },
]) as unknown as List<Card>;

const address = {
  city: 'Milano',
  country: 'Italia',
  streetAddress: 'Via Torino',
  streetNumber: '12',
  zipCode: '20123',
};
/**
 * The two records share a place but not all their fields: the first has a taxCode, the second a
 * vatCode and a lastTransactionDate. Reading an absent key from an Immutable Map gives undefined.
 */
const addresses = fromJS([
  { ...address, id: '1', name: 'Marco Rinaldi', taxCode: 'RNLMRC80A01F205X', valid: true },
  {
    ...address,
    id: '2',
    lastTransactionDate: '2026-01-01T10:00:00Z',
    name: 'Rinaldi Impianti',
    valid: true,
    vatCode: '1',
  },
]) as unknown as BillingAddresses;

/**
 * Map converts only the top level, which is enough for this flat pair; the arrays above need
 * fromJS.
 */
const phone = Map({ number: '3331234567', verified: false });

/**
 * Serves three ids with two forms: customerPhone gets the customer form, the other two get
 * EditPhoneForm, and only secondDesign turns marioVariant on. The simulated update fails for
 * numbers ending in 444, so 3331234567 gives ok true and 3331234444 gives ok false. The status is
 * 422 either way, which leaves ok as the one field that tells the outcomes apart.
 */
const PhoneDialog = ({ id }: { id: string }) => {
  const { closeDialog } = useDialogs();
  return (
    <Dialog contentLabel="domain.phones.change" id={id}>
      <DialogToolbar id={id} />
      {id === 'customerPhone' ? (
        <EditPhoneCustomerForm onUpdatePhoneSuccess={() => closeDialog(id)} phone={phone} requestId="1" />
      ) : (
        <EditPhoneForm
          cancelButton
          dialogBodyBackgroundColor="blue050"
          form={forms.EDIT_MERCHANT_PHONE_NUMBER}
          goBack={() => closeDialog(id)}
          marioVariant={id === 'secondDesign'}
          onUpdatePhoneSuccess={() => closeDialog(id)}
          phone={phone}
          updatePhone={async (number) => ({ ok: !number.endsWith('444'), status: 422 })}
        />
      )}
    </Dialog>
  );
};

/**
 * The confirm button lies outside the form, in the action bar, so it submits by dispatching the
 * name of a form. The form drawn and the name dispatched both depend on isNew and have to change
 * together: newCard goes with ADD_CARD, any other id with SELECT_CARD.
 */
const CardDialog = ({ id }: { id: string }) => {
  const dispatch = useDispatch();
  const { addSuccessToast } = useToasts();
  // Both forms use this as onSubmit. It shows a message, and does nothing to close the dialog or
  // to change the cards in the store.
  const tell = () => addSuccessToast({ message: 'toasts.cards.setCardAsPrimary.success.generic' });
  const isNew = id === 'newCard';
  // The initial value '3' below is the id of the American Express sample. If that id changed, the
  // choice form would start with a value that matches no card.
  return (
    <Dialog id={id}>
      <DialogToolbar id={id} />
      <DialogBodyScrollable withBottomPadding={false}>
        {isNew ? (
          <AddCreditCardForm cardPersistedDisabled={false} cardPrimaryDisabled={false} onSubmit={tell} />
        ) : (
          <SelectCreditCardForm initialValues={{ [fields.CREDIT_CARD]: '3' }} onSubmit={tell} />
        )}
      </DialogBodyScrollable>
      <DialogActionsBordered>
        <PrimaryButton onClick={() => dispatch(submit(isNew ? forms.ADD_CARD : forms.SELECT_CARD))}>
          <TranslatedLead translationId="global.actions.confirm" />
        </PrimaryButton>
      </DialogActionsBordered>
    </Dialog>
  );
};

const AddressDialog = ({ id }: { id: string }) => {
  const { closeDialog } = useDialogs();
  return (
    <TemplateDialog dismissable id={id}>
      <SelectBillingAddressForm checkoutForm={forms.PAYMENTS_CHECKOUT} onSubmit={() => closeDialog(id)} />
    </TemplateDialog>
  );
};

/**
 * The keys are dialog ids, and the components compare them literally with customerPhone,
 * secondDesign and newCard. A key renamed only here falls silently into the other branch: newCard
 * under another name would draw the card choice.
 */
const dialogs = {
  customerPhone: PhoneDialog,
  merchantPhone: PhoneDialog,
  secondDesign: PhoneDialog,
  newCard: CardDialog,
  cardChoice: CardDialog,
  addressChoice: AddressDialog,
};

/**
 * Created once outside the component, so each render hands useSelector the same function; a call
 * inside would make a new one every time.
 */
const selectCards = cardsSelector();

/** What is joined from forms and dialogs: phone numbers, cards, billing addresses. */
export const Joins = () => {
  const dispatch = useDispatch();
  const { openDialog } = useDialogs();
  // Runs after the first render, so the components below have already drawn once with what the
  // store held before. The experiments are assigned before the two dispatches, so that a render
  // caused by a dispatch comes after the assignment.
  useEffect(() => {
    setAssignedExperiments(Map({ 'consumer-request-maker-mario': 'variant' }));
    dispatch({ type: CARDS_GOT, payload: cards });
    dispatch({ type: 'BILLING_ADDRESSES_GOT', payload: addresses });
  }, [dispatch]);
  // The useSelector call inside this JSX counts as a hook of the component, so it must not end up
  // behind a condition. Each dialog stays mounted beside its button, and openDialog only names the
  // one to show.
  return (
    <>
      <Specimen column title="Phone, DontShowAgainForm">
        <Form form={forms.SETTINGS_PERSONAL_INFO} initialValues={{ [fields.PHONE_NUMBER]: '3331234000' }}>
          <Phone
            form={forms.SETTINGS_PERSONAL_INFO}
            name={fields.PHONE_NUMBER}
            returnKeyType={returnKeyTypes.DONE}
            suggestionId="domain.phones.add.extended.second"
          />
        </Form>
        <DontShowAgainForm form={forms.CLAIM_EDUCATIONAL} />
      </Specimen>
      <Specimen column title="CreditCard, CreditCardsList">
        {useSelector(selectCards).map((stored) => (
          <Fragment key={stored.get('id')}>
            <CreditCard card={stored} />
            <CreditCard card={stored} small />
          </Fragment>
        ))}
        <CreditCardsList />
      </Specimen>
      <Specimen title="EditPhoneForm, AddCreditCardForm, SelectCreditCardForm, SelectBillingAddressForm">
        {Object.entries(dialogs).map(([id, JoinDialog]) => (
          <Fragment key={id}>
            <DefaultButton onClick={() => openDialog(id)}>
              <Body>{id}</Body>
            </DefaultButton>
            <JoinDialog id={id} />
          </Fragment>
        ))}
      </Specimen>
    </>
  );
};
