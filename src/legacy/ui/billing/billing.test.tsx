/*
 * Checks which address is preselected, how the addresses are written out and what a confirmed
 * choice sends. `draw` mounts the dialog's form against a test form that stands for the checkout,
 * then puts the addresses into the store. The tests read the result from the radios' checked
 * states, in the order in which they are drawn.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { fromJS } from 'immutable';
import { drawForm, TEST_FORM } from '@/testing/drawForm';
import { change } from '../../forms/formActions';
import { SelectBillingAddressForm } from './SelectBillingAddressForm';

const address = {
  city: 'Milano',
  country: 'Italia',
  streetAddress: 'Via Torino',
  streetNumber: '12',
  zipCode: '20123',
};
/**
 * Address 2 stands after 1 here but has a transaction date, so seeing it first proves the sorting.
 * Address 3 isn't valid, so two radios are expected, not three.
 */
const addresses = fromJS([
  { ...address, id: '1', name: 'Anna Neri', taxCode: 'NRENNA80A41F205X', valid: true },
  { ...address, id: '2', lastTransactionDate: '2026-01-01T10:00:00Z', name: 'Neri srl', valid: true, vatCode: '0123' },
  { ...address, id: '3', name: 'Vecchia srl', valid: false },
]);

const draw = async (billingAddressId?: string) => {
  const onSubmit = jest.fn();
  const { store } = await drawForm(<SelectBillingAddressForm checkoutForm={TEST_FORM} onSubmit={onSubmit} />, {
    initialValues: { billingAddressId },
  });
  // Dispatched after the first drawing, so the form starts without addresses and has to
  // reinitialize once they arrive.
  await act(() => store.dispatch({ payload: addresses, type: 'BILLING_ADDRESSES_GOT' }));
  // A function, because the radios must be queried anew after each change.
  const findChosen = () => screen.getAllByRole('radio').map((radio) => radio.props.accessibilityState?.checked);
  return { findChosen, onSubmit, store };
};

test('the valid address that was paid with last comes first and is chosen', async () => {
  const { findChosen, onSubmit } = await draw();
  expect(findChosen()).toEqual([true, false]);
  const lines = ['Neri srl', 'Via Torino 12', '20123, Milano', 'Italia', 'P.IVA 0123'];
  const other = ['Anna Neri', 'Via Torino 12', '20123, Milano', 'Italia', 'NRENNA80A41F205X'];
  const [first, second] = screen.getAllByRole('radio');
  // The texts are joined without a separator, as the content of nested text elements is read as
  // one string.
  for (const [radio, texts] of [[first, lines] as const, [second, other] as const]) {
    expect(radio).toHaveTextContent(texts.join(''));
  }
  await userEvent.press(screen.getByRole('radio', { name: /Anna/ }));
  await userEvent.press(screen.getByRole('button', { name: 'Conferma' }));
  // The form hands over an Immutable map, hence `toJS`; the id is that of the address pressed, not
  // of the preselected one.
  expect(onSubmit.mock.calls.map(([sent]) => sent.toJS())).toEqual([{ billingAddressId: '1' }]);
});

test('what the checkout has chosen counts more, also when it changes', async () => {
  const { findChosen, store } = await draw('1');
  expect(findChosen()).toEqual([false, true]);
  // Changes the checkout form, not the dialog's own, so the new choice has to pass through the
  // initial values.
  await act(async () => store.dispatch(change(TEST_FORM, 'billingAddressId', '2')));
  expect(findChosen()).toEqual([true, false]);
});
