/*
 * Tests the ranking of mail providers as a plain function, then the whole field in a form with a
 * fake server. The second part holds back the server's answer to look at the field while it waits.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { httpFake } from '@/device/http/fake';
import { drawForm, TEST_FORM } from '@/testing/drawForm';
import { EmailWithSuggestions } from './EmailWithSuggestions';
import { suggestEmails } from './suggestEmails';

const input = () => screen.getByLabelText('La tua email');
const type = (text: string) => fireEvent(input(), 'change', { nativeEvent: { text } });

/**
 * Reduces the suggestions to their domains, in the order of their rank.
 */
const domains = (typed: string) => suggestEmails(`anna@${typed}`, 'IT').map(({ id }) => id);

// A domain's likeness is its length less its edit distance, and it may be at most 2 below the
// typed length. "gmail.comm" has 10 letters and gives 9 - 1 = 8, which is enough; "gmail.commm"
// has 11 and gives 9 - 2 = 7, short of 9. Ties keep the order of popularity, as the empty text
// shows.
test.each([
  ['the most popular providers at first', '', ['gmail.com', 'libero.it', 'hotmail.it', 'hotmail.com', 'yahoo.it']],
  ['those that begin like it before others', 'h', ['hotmail.it', 'hotmail.com', 'yahoo.it', 'yahoo.com', 'gmail.com']],
  ['what was meant by a slip', 'gmial.com', ['gmail.com']],
  ['a provider that a letter too many follows', 'gmail.comm', ['gmail.com']],
  ['nothing for what is two letters too long', 'gmail.commm', []],
  ['what stands between two signs', 'libero.it@gmail', ['libero.it']],
])('suggests %s', (_name, typed, expected) => {
  expect(domains(typed)).toEqual(expected);
});

// No sign and a country without providers both give an empty list. The part before the sign keeps
// its capitals.
test('an address is completed as it was begun, once it has its sign', () => {
  expect(suggestEmails('anna.rossi', 'IT')).toEqual([]);
  expect(suggestEmails('anna@', 'ES')).toEqual([]);
  expect(suggestEmails('Anna.R@libero.', 'IT')[0]).toEqual({ id: 'libero.it', name: 'Anna.R@libero.it' });
});

test('what is chosen is judged by the server, and the list stays until it has answered', async () => {
  const asked: unknown[] = [];
  let answer: (status: string) => void = () => undefined;
  httpFake.answer = ({ body }) => {
    asked.push(JSON.parse(String(body)));
    // The request stays open until the test calls `answer`.
    return new Promise((resolve) => {
      answer = (status) => resolve({ body: { status } });
    });
  };
  const { values } = await drawForm(
    <EmailWithSuggestions form={TEST_FORM} name="email" returnKeyType="next" shouldAsyncValidateInput />,
    { initialValues: { email: 'anna@libero' } },
  );
  await fireEvent(input(), 'focus');
  // The address is the one the form began with, so focus alone offers nothing.
  expect(screen.queryByText('anna@libero.it')).toBeNull();
  await type('anna@liber');
  await fireEvent.press(screen.getByText('anna@libero.it'));
  // Gives the choice time to reach the form and the request time to leave; the answer is still
  // held back.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(values()).toEqual({ email: 'anna@libero.it' });
  // One request in all: neither the first address nor the typed one was sent.
  expect(asked).toEqual([{ emailAddress: 'anna@libero.it' }]);
  expect(screen.getByText('anna@libero.it')).toBeOnTheScreen();
  await act(async () => answer('invalid'));
  expect(await screen.findByText("L'indirizzo email inserito non è valido.")).toBeOnTheScreen();
  expect(screen.queryByText('anna@libero.it')).toBeNull();
});
