/*
 * Lets the user pick one of the valid billing addresses with radio buttons and confirm the choice.
 * `SelectBillingAddressForm` reads the addresses and the checkout form's current choice from the
 * store, and derives from them the value that this form starts with. The choice then lives in a
 * form of its own, so the checkout form isn't touched here: the id reaches the caller through
 * `onSubmit`.
 */
import type { ComponentProps } from 'react';
import { fields } from '../../constants/fields';
import { type FormName, forms } from '../../constants/forms';
import { getFieldValue } from '../../forms/formSelectors';
import type { BillingAddresses } from '../../model/entities/billingAddresses/billingAddressesReducer';
import { billingAddressesSelector, getFirstValidBillingAddress } from '../../model/selectors/billingAddresses';
import { strategyTypes } from '../../model/selectors/strategyTypes';
import { useSelector } from '../../model/storeBindings';
import { PrimaryButton } from '../buttons/buttons';
import { DialogActions, DialogSafeArea, DialogScrollView } from '../dialogs/template/regions';
import { type FormBinding, FormHoC } from '../forms/wiring/FormHoC';
import { FormWrapper } from '../forms/wiring/FormWrapper';
import { Column } from '../layout/boxes';
import { Divider } from '../layout/Divider';
import { TranslatedHeading, TranslatedLead } from '../typography/translatedTexts';
import { BillingAddress } from './BillingAddress';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';

/**
 * Binds the row to the one field that all addresses share, which is what makes their radios
 * exclude each other.
 */
export const BillingAddressId = (props: ChoiceRowProps) => <ChoiceRow {...props} name={fields.BILLING_ADDRESS_ID} />;

/**
 * The list scrolls while the confirm button stays below it. That puts the button outside
 * `FormWrapper`, so it gets `handleSubmit` as its own `onClick` too; `submitting` disables it
 * while a submission is under way.
 */
const SelectBillingAddress = ({
  billingAddresses,
  handleSubmit,
  submitting,
}: FormBinding & { billingAddresses: BillingAddresses }) => (
  <>
    <DialogScrollView>
      <FormWrapper onSubmit={handleSubmit}>
        <TranslatedHeading
          align="center"
          style={{ padding: 16 }}
          translationId="global.generic.billingAddress.select"
        />
        {billingAddresses.map((address) => (
          <BillingAddressId key={address.get('id')} value={address.get('id')}>
            <BillingAddress billingAddress={address} />
          </BillingAddressId>
        ))}
      </FormWrapper>
    </DialogScrollView>
    <Divider />
    <Column grow={0} shrink={0}>
      <DialogSafeArea>
        <DialogActions>
          <Column basis="50%" grow={0}>
            <PrimaryButton disabled={submitting} onClick={handleSubmit} type="submit">
              <TranslatedLead translationId="global.actions.confirm" />
            </PrimaryButton>
          </Column>
        </DialogActions>
      </DialogSafeArea>
    </Column>
  </>
);

/**
 * `enableReinitialize` lets the form take new initial values after it is mounted. Without it,
 * addresses that arrive late or a changed choice in the checkout form would not move the selected
 * radio.
 */
const AddressesForm = FormHoC({ enableReinitialize: true, form: forms.SELECT_BILLING_ADDRESS })(SelectBillingAddress);

/**
 * Created once for the module; a call inside the component would build a new selector on each
 * render.
 */
const selectAddresses = billingAddressesSelector();

type Props = Pick<ComponentProps<typeof AddressesForm>, 'onSubmit'> & {
  /** Whose `billingAddressId` is chosen at first. */
  checkoutForm: FormName;
};

/** Chooses whom to bill, as the content of a dialog over a checkout form. */
export const SelectBillingAddressForm = ({ checkoutForm, onSubmit }: Props) => {
  const billingAddresses = useSelector((state) => selectAddresses(state, strategyTypes.BY_VALID));
  const chosen = useSelector((state) => getFieldValue(state, checkoutForm, fields.BILLING_ADDRESS_ID));
  // `||` treats an empty text like no choice at all, so the first valid address steps in. If none
  // is found, the id stays `undefined` and no radio is preselected.
  const billingAddressId = chosen || getFirstValidBillingAddress(billingAddresses)?.get('id');
  return (
    <AddressesForm
      billingAddresses={billingAddresses}
      initialValues={{ [fields.BILLING_ADDRESS_ID]: billingAddressId }}
      onSubmit={onSubmit}
    />
  );
};
