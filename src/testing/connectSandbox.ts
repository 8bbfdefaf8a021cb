/*
 * Answers the app's HTTP requests and login page visits from a sandbox app running in the same
 * process. Both fakes pass their calls to one app, so a login and the requests after it meet the
 * same state, which the caller gets back to look up or prepare data. Connecting again replaces
 * both answers.
 */
import { createState } from '@sandbox/data/createState.ts';
import { createApp } from '@sandbox/http/createApp.ts';
import { httpFake } from '../device/http/fake';
import type { MultipartBody } from '../device/http/types';
import { loginBrowserFake } from '../device/login-browser/fake';
import { getApiBaseUrl } from '../services/configuration/configuration';

const toForm = ({ file, parts }: MultipartBody): FormData => {
  const form = new FormData();
  for (const [name, text] of parts) form.append(name, text);
  form.append(file.name, new File([new Uint8Array(file.bytes)], file.fileName, { type: file.type }));
  return form;
};

/**
 * Puts a sandbox of its own behind the doors to the servers. On its login page, `account` presses the button of that demo
 * account.
 */
export const connectSandbox = ({ account = 'carla@demo.example' } = {}) => {
  const state = createState({ origin: getApiBaseUrl('IT') });
  const app = createApp(state, []);

  httpFake.answer = async ({ body, headers, method, url }) => {
    const answer = await app.request(url, { body: typeof body === 'object' ? toForm(body) : body, headers, method });
    return { body: await answer.text(), headers: Object.fromEntries(answer.headers), status: answer.status };
  };
  // No page is drawn: the account is posted straight to the login address, and the redirect's
  // Location becomes the address the browser ends on.
  loginBrowserFake.visit = async (url) => {
    const answer = await app.request(url, { body: new URLSearchParams({ account }), method: 'POST' });
    return { type: 'success', url: answer.headers.get('Location') ?? '' };
  };
  return state;
};
