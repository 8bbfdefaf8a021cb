/*
 * Draws the phone forms and the checkbox form, types and presses as a user would, and checks the
 * toasts, the updates sent and the values left in the store. A fake takes the server's place and
 * derives its answer from the number, so a test picks its outcome by the digits it types.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Map } from 'immutable';
import { httpFake } from '@/device/http/fake';
import { drawForm } from '@/testing/drawForm';
import { storeLogin } from '@/testing/storedLogin';
import { fields } from '../../constants/fields';
import { forms } from '../../constants/forms';
import { getFieldValue } from '../../forms/formSelectors';
import { toastsSelector } from '../toasts/toastOperations';
import { DontShowAgainForm } from './DontShowAgainForm';
import { EditPhoneCustomerForm } from './EditPhoneCustomerForm';
import { EditPhoneForm } from './EditPhoneForm';

const phone = Map({ number: '0221234567', verified: false });
/**
 * The updates sent, as path and number, such as `requests/7 3331234200`. Checks of a number aren't
 * listed, since the fake returns before it gets to them.
 */
const updates: string[] = [];

/** Numbers that begin with 0 are landlines. A number that is saved is refused with the status in its last digits. */
beforeEach(() => {
  // Toasts stay for seconds, the test doesn't.
  jest.useFakeTimers({ advanceTimers: true });
  storeLogin();
  updates.length = 0;
  httpFake.answer = ({ body, url }) => {
    // A check carries `phoneNumber`, an update `phone.number`. The empty default keeps
    // `startsWith` from failing where the first is missing.
    const { phone: update, phoneNumber = '' } = JSON.parse(String(body));
    if (url.endsWith('validate/phone-number')) {
      return { body: { status: 'ok', type: phoneNumber.startsWith('0') ? 'FIXED_LINE' : 'MOBILE' } };
    }
    updates.push(`${url.split('/api/v1/')[1]} ${update.number}`);
    // 3331234422 is answered with 422, and 3331234200 with 200.
    const status = Number(update.number.slice(-3));
    return { body: { id: 7, phone: update, uuid: 'request-7' }, status };
  };
});

afterEach(() => jest.useRealTimers());

const enter = async (number: string) => {
  // Finds the field by the number it begins with, so this works only before the number has been
  // changed.
  const field = screen.getByDisplayValue(phone.get('number', ''));
  await userEvent.clear(field);
  await userEvent.type(field, number);
};
const confirm = () => userEvent.press(screen.getByRole('button', { name: 'Conferma' }));

test.each([
  ['3331234200', 'toasts.phones.change.success.generic'],
  ['3331234422', 'toasts.phones.change.alert.invalidNumber'],
  ['3331234500', 'toasts.phones.change.alert.generic'],
])('a customer changes the number of a request to %s', async (number, message) => {
  // Reads `store`, which is declared further down; that works because the first call comes after
  // `drawForm` has returned.
  const toasts = () =>
    toastsSelector()(store.getState())
      .valueSeq()
      .map((toast) => toast.get('message'))
      .toArray();
  // The expectation inside checks the order: the toast has to be there before the caller is told.
  const onUpdatePhoneSuccess = jest.fn((_: { phone: string }) => expect(toasts()).toEqual([message]));
  const { store } = await drawForm(
    <EditPhoneCustomerForm onUpdatePhoneSuccess={onUpdatePhoneSuccess} phone={phone} requestId="7" />,
  );
  await enter(number);
  await confirm();
  await waitFor(() => expect(toasts()).toEqual([message]));
  expect(updates).toEqual([`requests/7 ${number}`]);
  // One call with the new number after a success, none after a refusal.
  expect(onUpdatePhoneSuccess.mock.calls).toEqual(message.includes('success') ? [[{ phone: number }]] : []);
  expect(getFieldValue(store.getState(), 'change-phone-7', fields.PHONE_NUMBER)).toBe(number);
});

test('a customer needs a mobile number, though the one that is there may be a landline', async () => {
  await drawForm(<EditPhoneCustomerForm onUpdatePhoneSuccess={jest.fn()} phone={phone} requestId="7" />);
  expect(screen.getByPlaceholderText('+39')).toHaveProp('editable', false);
  // The first number begins with 0 and counts as a landline, yet no error shows, because the check
  // on mount asks for no type.
  expect(screen.queryByText('Tipologia di numero invalido')).toBeNull();
  await enter('0651234200');
  await confirm();
  expect(await screen.findByText('Tipologia di numero invalido')).toBeOnTheScreen();
  // The error stopped the submit, so no update went out.
  expect(updates).toEqual([]);
});

test('without a wanted type a landline will do, and the buttons wait until it is sent', async () => {
  // Resolved by hand, to hold the form in its submitting state while the buttons are looked at.
  const sent = Promise.withResolvers<{ ok: boolean }>();
  const updatePhone = jest.fn(() => sent.promise);
  const goBack = jest.fn();
  await drawForm(
    <EditPhoneForm
      cancelButton
      form={forms.EDIT_MERCHANT_PHONE_NUMBER}
      goBack={goBack}
      phone={phone}
      shouldAsyncValidateOnMount={false}
      updatePhone={updatePhone}
    />,
  );
  await enter('0651234200');
  await confirm();
  await waitFor(() => expect(updatePhone).toHaveBeenCalledWith('0651234200'));
  const back = screen.getByRole('button', { name: 'Indietro' });
  expect(back).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Conferma' })).toBeDisabled();
  // `act` lets React apply what follows from the answer, after which the back button can be
  // pressed again.
  await act(async () => sent.resolve({ ok: true }));
  await userEvent.press(back);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('the wish not to see something again outlives its form', async () => {
  const form = forms.CLAIM_EDUCATIONAL;
  const { store, unmount } = await drawForm(<DontShowAgainForm form={form} />);
  await userEvent.press(screen.getByRole('checkbox', { name: 'Non mostrare più' }));
  // The form has to be gone before the store is read; the answer is still there because of
  // `destroyOnUnmount: false`.
  await unmount();
  expect(getFieldValue(store.getState(), form, fields.BLACKLIST)).toBe(true);
});
