/*
 * Checks what a card shows, how the primary card changes with the server's answer, what the form
 * for a new card submits and how a stored card is chosen. Fakes stand in for HTTP and for the card
 * field, so a test decides when and what they answer. Results are read from the screen, from the
 * store and from the values handed to `onSubmit`. The texts expected are the Italian ones.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { fromJS } from 'immutable';
import { cardFieldFake } from '@/device/card-field/fake';
import { httpFake } from '@/device/http/fake';
import { drawForm } from '@/testing/drawForm';
import { storeLogin } from '@/testing/storedLogin';
import type { Card } from '../../api/resources/cards';
import { forms } from '../../constants/forms';
import { getFormValues } from '../../forms/formSelectors';
import { submit } from '../../forms/submit';
import { CARDS_GOT } from '../../model/entities/cards/cardActions';
import { cardsSelector } from '../../model/selectors/cards';
import { useSelector } from '../../model/storeBindings';
import { toastsSelector } from '../toasts/toastOperations';
import { AddCreditCardForm } from './AddCreditCardForm';
import { CreditCard } from './CreditCard';
import { SelectCreditCardForm } from './SelectCreditCardForm';

/**
 * The month is a string without a leading zero, yet the screen is expected to read 09/31.
 */
const visa = { brand: 'Visa', expired: false, expiringMonth: '9', expiringYear: '2031', id: '1', last4Digits: '4242' };
const toCard = (fields: object) => fromJS({ ...visa, name: 'Anna Neri', primary: false, ...fields }) as unknown as Card;
const cards = fromJS([toCard({ primary: true }), toCard({ expiringYear: '2030', id: '2', last4Digits: '5100' })]);

beforeEach(() => {
  // The fake clock moves along with real time, so waiting for something doesn't stall on a timer.
  jest.useFakeTimers({ advanceTimers: true });
  storeLogin();
});
afterEach(() => jest.useRealTimers());

const makePrimary = 'Usa come predefinita';

// Each row has the fields that differ from a plain card, and the notes expected below its two
// lines of text. An expired card is never offered as primary, and with both flags the expired
// badge comes first.
test.each([
  [{}, [makePrimary]],
  [{ primary: true }, ['Predefinita']],
  [{ expired: true }, ['Scaduta']],
  [{ expired: true, primary: true }, ['Scaduta', 'Predefinita']],
])('what is told of a card that is %j', async (state, notes) => {
  await drawForm(<CreditCard card={toCard(state)} />);
  const texts = screen.getAllByText(/./).map(({ children }) => children.join(''));
  expect(texts).toEqual(['Visa **** **** **** 4242', 'Anna Neri - 09/31', ...notes]);
});

const selectCards = cardsSelector();
const StoredCards = () => useSelector(selectCards).map((card) => <CreditCard card={card} key={card.get('id')} />);

test.each([
  [200, 'success', '2'],
  [500, 'alert', '1'],
])('a card is the primary one at once, and stays so if the server answers %i', async (status, outcome, primary) => {
  // Holds the answer back, so that the test can look at the store while the request is under way.
  const answered = Promise.withResolvers<object>();
  httpFake.answer = () => answered.promise;
  const { store } = await drawForm(<StoredCards />);
  const findPrimary = () =>
    selectCards(store.getState())
      .find((card) => card.get('primary'))
      ?.get('id');
  await act(() => store.dispatch({ payload: cards, type: CARDS_GOT }));
  // Card 1 is already primary and has no such button, so the name matches the one of card 2 alone.
  await userEvent.press(screen.getByRole('button', { name: makePrimary }));
  // No answer has come yet: the store has changed ahead of the server.
  expect(findPrimary()).toBe('2');
  await act(async () => answered.resolve({ body: {}, status }));
  const toast = { message: `toasts.cards.setCardAsPrimary.${outcome}.generic` };
  await waitFor(() => expect(toastsSelector()(store.getState()).valueSeq().toJS()).toMatchObject([toast]));
  // After 200 card 2 stays primary; after 500 card 1 is primary again.
  expect(findPrimary()).toBe(primary);
});

test('a new card is kept if it is to be the primary one, and the form learns nothing of the card itself', async () => {
  const onSubmit = jest.fn();
  const { store } = await drawForm(
    <AddCreditCardForm cardPersistedDisabled={false} cardPrimaryDisabled={false} onSubmit={onSubmit} />,
  );
  const values = () => getFormValues(store.getState(), forms.ADD_CARD).toJS();
  // One press sets both values, as a primary card has to be kept.
  await userEvent.press(screen.getByRole('checkbox', { name: makePrimary }));
  expect(values()).toEqual({ persisted: true, primary: true });
  // The reverse: a card that isn't kept can't stay primary, so both values go.
  await userEvent.press(screen.getByRole('checkbox', { name: 'Salva carta' }));
  expect(values()).toEqual({ persisted: false, primary: false });

  await act(async () => cardFieldFake.change({ complete: false, error: 'Data sbagliata' }));
  expect(screen.getByText('Data sbagliata')).toBeOnTheScreen();
  // A state without `error` takes the earlier message away.
  await act(async () => cardFieldFake.change({ complete: true }));
  expect(screen.queryByText('Data sbagliata')).toBeNull();

  // The name is still empty, so validation stops this submit. That is why a single call is
  // expected at the end.
  await act(() => store.dispatch(submit(forms.ADD_CARD)));
  expect(screen.getByText('Campo obbligatorio')).toBeOnTheScreen();
  await userEvent.type(screen.getByPlaceholderText('Mario Rossi'), 'Anna Neri');
  await act(() => store.dispatch(submit(forms.ADD_CARD)));
  expect(onSubmit.mock.calls.map(([sent]) => sent.toJS())).toEqual([
    { name: 'Anna Neri', persisted: false, primary: false },
  ]);
});

test('one of the stored cards is chosen', async () => {
  const onSubmit = jest.fn();
  const { store } = await drawForm(<SelectCreditCardForm initialValues={{ creditCard: '1' }} onSubmit={onSubmit} />);
  // The cards come after the form was given '1' as its initial value, and the matching choice must
  // still show as checked.
  await act(() => store.dispatch({ payload: cards, type: CARDS_GOT }));
  expect(screen.getByRole('radio', { name: /4242/ })).toBeChecked();
  await userEvent.press(screen.getByRole('radio', { name: /5100/ }));
  await act(() => store.dispatch(submit(forms.SELECT_CARD)));
  expect(onSubmit.mock.calls.map(([sent]) => sent.toJS())).toEqual([{ creditCard: '2' }]);
});
