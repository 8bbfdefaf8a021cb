/*
 * Drives the pages for a magic link, a forgotten password and a new password through their real
 * routes, in both looks. A sandbox plays the server, the fake `http` records what was sent, and
 * fake timers let seconds pass at once. The tests look at three things: the calls made, the texts
 * on the screen and the path at the end. Tests shared by both looks spell out where the looks
 * differ.
 */
import { act, screen } from '@testing-library/react-native';
import { http } from '@/device/http/fake';
import { webFrameFake } from '@/device/web-frame/fake';
import { connectSandbox } from '@/testing/connectSandbox';
import { openAuthentication } from '@/testing/openAuthentication';

beforeEach(() => {
  jest.useFakeTimers();
  // What the development build writes instead of a crash report.
  jest.spyOn(console, 'error').mockReturnValue();
});
// Gives back the real clock and `console.error`, so that neither leaks into other tests.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const carla = 'carla@demo.example';
/**
 * The sandbox's address check turns this one down.
 */
const refused = 'someone@invalid.example';

/** The bodies of the calls to paths that end so. */
const sentTo = (path: string) =>
  http.send.mock.calls.flatMap(([{ body, url }]) => (url.endsWith(path) ? [JSON.parse(String(body))] : []));

/**
 * Where the pages differ. Keys below `rebranded` and `classic` hold the wording of that look; the
 * rest applies to both.
 */
const pages = {
  magicLink: {
    path: '/authentication/magic-link',
    endpoint: '/users/magic-link',
    refusal: /Nessun account associato/,
    rebranded: { button: 'Invia la mail', sent: 'Email inviata' },
    classic: { button: 'Ricevi il link', sent: 'Controlla la tua casella di posta!' },
  },
  forgotPassword: {
    path: '/authentication/forgot-password',
    endpoint: '/users/forgot-password',
    refusal: /Hai già utilizzato questa email/,
    rebranded: { button: 'Recupera password', sent: 'Email inviata' },
    classic: { button: 'Avanti', sent: 'Controlla la tua casella di posta!' },
  },
} as const;

describe.each([
  ['magicLink', 'rebranded'],
  ['magicLink', 'classic'],
  ['forgotPassword', 'rebranded'],
  ['forgotPassword', 'classic'],
] as const)('%s, %s', (name, look) => {
  // The computed key picks the wording by look: "magicLink" with "classic" gives the button
  // "Ricevi il link".
  const { endpoint, path, refusal, [look]: texts } = pages[name];

  it('has an e-mail sent and says where to', async () => {
    connectSandbox();
    const { getPath, pass, user } = await openAuthentication(`${path}?application_context=native&platform=ios`, {
      look,
    });
    await user.type(screen.getByLabelText('Email'), carla);
    await pass(1000);
    // A single call with the whole address: the pieces typed on the way must not be sent for
    // checking.
    expect(sentTo('/validate/email-address')).toEqual([{ emailAddress: carla }]);
    await user.press(screen.getByRole('button', { name: texts.button }));
    await pass(1000);
    expect(sentTo(endpoint)).toEqual([{ email: carla }]);
    expect(screen.getByText(texts.sent)).toBeTruthy();
    expect(screen.getByText(new RegExp(carla))).toBeTruthy();
    // Only the rebranded look carries the context on to the next page.
    expect(getPath()).toBe(
      look === 'rebranded' ? `${path}/requested?application_context=native&platform=ios` : `${path}/requested`,
    );
  });

  it('keeps the page when nothing was sent', async () => {
    // The server will answer the request itself with a conflict, while the address check still
    // succeeds.
    connectSandbox().faults.push({ path: `*${endpoint}`, status: 409 });
    const { getPath, pass, user } = await openAuthentication(path, { look });
    await user.press(screen.getByRole('button', { name: texts.button }));
    // The empty field breaks the `required` rule, so the first press sends nothing.
    expect(sentTo(endpoint)).toEqual([]);
    await user.type(screen.getByLabelText('Email'), carla);
    await pass(1000);
    await user.press(screen.getByRole('button', { name: texts.button }));
    await pass(1000);
    expect(screen.getByText(refusal)).toBeTruthy();
    // The typed address has to survive the failure, so that the user can correct it or try again.
    expect(screen.getByDisplayValue(carla)).toBeTruthy();
    expect(getPath()).not.toContain('requested');
  });

  it('leaves a refused address to the server in one look only', async () => {
    connectSandbox();
    const { pass, user } = await openAuthentication(path, { look });
    await user.type(screen.getByLabelText('Email'), refused);
    await pass(1000);
    expect(screen.getByText(/Inserisci un indirizzo email valido|inserito non è valido/)).toBeTruthy();
    await user.press(screen.getByRole('button', { name: texts.button }));
    await pass(1000);
    // The rebranded field checks the same address only once, so submitting it passes the rule and
    // reaches the server. The classic page disables its button while a changed field has an error.
    expect(sentTo(endpoint)).toEqual(look === 'rebranded' ? [{ email: refused }] : []);
  });

  it('asks for the address first', async () => {
    // Opened by its path, the page has no address in its history state and leads back to the form.
    // The query is cut off because the looks may differ in it.
    const { getPath } = await openAuthentication(`${path}/requested`, { look });
    expect(getPath().split('?')[0]).toBe(path);
  });
});

describe.each(['rebranded', 'classic'] as const)('the %s page for a new password', (look) => {
  const button = look === 'rebranded' ? 'Salva password' : 'Reimposta password';
  // Opens the page, submits the password and lets a moment pass. Whatever the sandbox should know
  // has to be set up before.
  const open = async (password: string) => {
    // "%2B" stands for a plus sign, and the token reads "a+b"; a bare "+" in a query would be read
    // as a space.
    const opened = await openAuthentication('/authentication/reset-password?token=a%2Bb&application_context=native', {
      look,
    });
    await opened.user.type(screen.getByLabelText('Nuova password'), password);
    await opened.user.press(screen.getByRole('button', { name: button }));
    await opened.pass(100);
    return opened;
  };

  it('sets one and logs in with it', async () => {
    const { autologinCodes, resetTokens } = connectSandbox();
    // Matches the token in the address, unused and far from expiry, so the sandbox accepts it.
    resetTokens.push({ token: 'a+b', userId: 1, used: false, expiresAt: '2999-01-01T00:00:00.000Z' });
    const { getPath, pass } = await open('secret');
    expect(sentTo('/reset-password')).toEqual([{ password: 'secret', token: 'a+b' }]);
    // The new password leads straight to a login: the hidden frame loads an address with the code
    // issued last.
    expect(webFrameFake.frames[0]?.current.url).toContain(autologinCodes.at(-1)?.code);
    expect(screen.getByText(/successo/)).toBeTruthy();
    // Nothing in the fake frame answers, so after thirty seconds the login is given up with an
    // error in the path.
    await pass(30_000);
    expect(getPath()).toContain('error=autologin_frame_timed_out');
  });

  it('takes nobody away from another page', async () => {
    connectSandbox().resetTokens.push({ token: 'a+b', userId: 1, used: false, expiresAt: '2999-01-01T00:00:00.000Z' });
    const { getPath, history, pass } = await open('secret');
    // Leaves while the login is still pending. The same thirty seconds then pass, and the late
    // outcome must not move the user.
    await act(() => history.push('/elsewhere'));
    await pass(30_000);
    expect(getPath()).toBe('/elsewhere');
  });

  it('sends whoever comes too late for another link', async () => {
    // No token is registered here, so the sandbox refuses the one in the address.
    connectSandbox();
    const { getPath } = await open('secret');
    expect(screen.getByText(/non è più valido/)).toBeTruthy();
    expect(getPath()).toBe(
      look === 'rebranded'
        ? '/authentication/forgot-password?application_context=native'
        : '/authentication/forgot-password',
    );
  });

  // Two characters are too few, and "a b" fails although it has three. With a tab in place of the
  // space, the rebranded page accepts it and the classic one doesn't.
  it.each([
    ['ab', false],
    ['a b', false],
    ['a\tb', look === 'rebranded'],
  ])('judges %j', async (password, isGood) => {
    await open(password);
    // The request and the message exclude each other: a good password sends one call and shows no
    // complaint, a bad one does the reverse.
    expect(sentTo('/reset-password')).toHaveLength(isGood ? 1 : 0);
    expect(screen.queryAllByText(/almeno 3 caratteri/)).toHaveLength(isGood ? 0 : 1);
  });
});
