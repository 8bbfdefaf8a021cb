import { createState } from '@sandbox/data/createState.ts';
import { createApp } from '@sandbox/http/createApp.ts';
import { httpFake } from '../device/http/fake';
import { loginBrowserFake } from '../device/login-browser/fake';
import { getApiBaseUrl } from '../services/configuration/configuration';

/**
 * Puts a sandbox of its own behind the doors to the servers. On its login page, `account` presses the button of that demo
 * account.
 */
export const connectSandbox = ({ account = 'carla@demo.example' } = {}) => {
  const state = createState({ origin: getApiBaseUrl('IT') });
  const app = createApp(state, []);

  httpFake.answer = async ({ body, headers, method, url }) => {
    if (typeof body === 'object') throw new Error('Files need a sandbox that listens.');
    const answer = await app.request(url, { body, headers, method });
    return { body: await answer.text(), headers: Object.fromEntries(answer.headers), status: answer.status };
  };
  loginBrowserFake.visit = async (url) => {
    const answer = await app.request(url, { body: new URLSearchParams({ account }), method: 'POST' });
    return { type: 'success', url: answer.headers.get('Location') ?? '' };
  };
  return state;
};
