/*
 * Tests the pop-up login without a real browser window: `openPopup` starts a login, `post`
 * delivers a message as if some page had sent it, and the promise tells how the login ended.
 */
import { loginBrowser } from './index.web';

const redirect = 'tarvelino://authentication';
const server = 'https://login.example';

/**
 * Listeners added through the global functions land on this target, where `post` can reach them.
 */
const page = new EventTarget();
Object.assign(globalThis, {
  addEventListener: page.addEventListener.bind(page),
  removeEventListener: page.removeEventListener.bind(page),
});

const openPopup = () => {
  const popup = { closed: false, close: jest.fn() } as unknown as Window;
  Object.assign(globalThis, { open: () => popup });
  return { popup, outcome: loginBrowser.open(`${server}/oauth2/auth?state=1`, redirect) };
};

const post = (data: unknown, origin: string, source: unknown) =>
  page.dispatchEvent(Object.assign(new Event('message'), { data, origin, source }));

test('only the login window itself, on a page of the authorization server, ends a login', async () => {
  const { popup, outcome } = openPopup();
  // Four messages that must not end the login come first: wrong origin, wrong window, wrong text,
  // and no text at all. A promise keeps its first result, so if one of them were accepted, the
  // address below would differ.
  post(`${redirect}?code=foreign-page`, 'https://evil.example', popup);
  post(`${redirect}?code=foreign-window`, server, {});
  post('something else', server, popup);
  post({ code: 1 }, server, popup);
  post(`${redirect}?code=true`, server, popup);
  expect(await outcome).toEqual({ type: 'success', url: `${redirect}?code=true` });
  expect(popup.close).toHaveBeenCalled();
});

test('a window that the user closes, and one that the browser blocks', async () => {
  const { popup, outcome } = openPopup();
  // The login ends at the second tick of its watch: the first one merely notes that the window is
  // closed.
  Object.assign(popup, { closed: true });
  expect(await outcome).toEqual({ type: 'closed' });

  Object.assign(globalThis, { open: () => null });
  await expect(loginBrowser.open(server, redirect)).rejects.toThrow('blocked');
});
