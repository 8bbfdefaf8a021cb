/*
 * Serves the login's endpoints: the authorization address, the proxy page and the token exchange.
 * A GET of the authorization address either shows the login page or, for a redirect address that
 * ends in the proxy path, redeems an autologin code at once. The page's form posts back to the
 * same address, whose query is read and checked again, as nothing about the request is kept in
 * between. Both ways end in authorize or an error, which answerAddress puts into the redirect
 * address. The code then comes back to the token endpoint.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { demoAccounts } from '../../data/demoAccounts.ts';
import type { SocialProvider, User } from '../../data/types/accounts.ts';
import type { Area, Call } from '../../http/Area.ts';
import { findUserByEmail } from '../../state/accounts.ts';
import { isPast } from '../../state/currentTime.ts';
import {
  type AuthorizationRequest,
  answerAddress,
  proxyPath,
  readAuthorizationRequest,
} from './authorizationRequest.ts';
import { exchangeTokens } from './exchangeTokens.ts';
import { loginPage } from './loginPage.ts';
import { popupEndPage, proxyPage } from './messagePages.ts';
import { pageLayout } from './pageLayout.ts';
import { authorize } from './tokens.ts';

const path = '/oauth2/auth';

/** A request that the app got wrong goes nowhere: whoever tries it should read why. */
const refusalPage = (call: Call, fault: string) =>
  call.html(pageLayout('Richiesta non valida', html`<h1>Richiesta non valida</h1><p lang="en">${fault}</p>`), 400);

/** The address of the same request, as the app would have sent it for a login with that social network. */
const addressOf = (call: Call) => (provider: SocialProvider) => {
  // Takes the state out of the query, adds the provider and leaves the rest alone: {"a":1} becomes
  // {"a":1,"social_login_provider":"google"}. The result holds just a query, so the browser stays
  // on the same path. Parsing can't throw here, because the request was read before and a state
  // that isn't JSON was refused.
  const { state = '{}', ...query } = call.req.query();
  const changed = JSON.stringify({ ...JSON.parse(state), social_login_provider: provider });
  return `?${new URLSearchParams({ ...query, state: changed })}`;
};

function redeemAutologinCode(call: Call, request: AuthorizationRequest) {
  const { state } = call.var;
  const code = state.autologinCodes.find((candidate) => candidate.code === request.autologinCode);
  const user = state.users.find(({ id, canceled }) => id === code?.userId && !canceled);
  // An unknown, used or expired code and a closed account get the same answer, and a refusal
  // leaves the code unmarked.
  if (code === undefined || user === undefined || code.used || isPast(state, code.expiresAt)) {
    return { error: 'user_not_found' };
  }
  code.used = true;
  return authorize(state, user, request, false);
}

/** Whom the login page's form names, or why nobody is logged in. */
function findChosenUser({ var: { state } }: Call, fields: Record<string, string>): User | string {
  if (fields.action === 'cancel') return 'authentication_popup_closed';
  if (fields.action === 'refuse-consent') return 'user_did_not_leave_consent';
  // A demo account's button sends "account", which takes precedence over whatever was typed into
  // the e-mail field.
  const user = findUserByEmail(state, fields.account ?? fields.email ?? '');
  // A demo account's button and the social network stand for the password.
  const isVouchedFor = demoAccounts.some(({ email }) => email === fields.account);
  return user !== undefined && (isVouchedFor || user.password === fields.password) ? user : 'user_not_found';
}

const readForm = async (call: Call): Promise<Record<string, string>> =>
  Object.fromEntries(new URLSearchParams(await call.req.text()));

export const authorization: Area = new Hono();

authorization.get(path, (call) => {
  const request = readAuthorizationRequest(call);
  if ('fault' in request) return refusalPage(call, request.fault);
  if (request.redirectUri.endsWith(proxyPath)) {
    return call.redirect(answerAddress(request, redeemAutologinCode(call, request)));
  }
  call.header('Content-Security-Policy', "frame-ancestors 'none'");
  return call.html(loginPage({ provider: request.socialProvider, addressOf: addressOf(call) }));
});

authorization.post(path, async (call) => {
  const request = readAuthorizationRequest(call);
  if ('fault' in request) return refusalPage(call, request.fault);
  const fields = await readForm(call);
  const user = findChosenUser(call, fields);
  const answer =
    typeof user === 'string' ? { error: user } : authorize(call.var.state, user, request, fields.operator === 'yes');
  const address = answerAddress(request, answer);
  // The page's script sets "popup" when the window has an opener. An http address can be followed
  // there as usual; the app's own scheme needs the page that reports to the opener.
  return fields.window === 'popup' && !address.startsWith('http')
    ? call.html(popupEndPage(address, call.var.webOrigins))
    : call.redirect(address);
});

authorization.get(proxyPath, (call) => {
  const { webOrigins } = call.var;
  // Without web origins the list would be empty, so 'none' is written out to forbid framing.
  call.header('Content-Security-Policy', `frame-ancestors ${webOrigins.join(' ') || "'none'"}`);
  return call.html(proxyPage(webOrigins));
});

authorization.post('/oauth2/token', async (call) => {
  call.header('Cache-Control', 'no-store');
  // Compares the beginning only, since a charset may follow the type.
  if (!call.req.header('Content-Type')?.startsWith('application/x-www-form-urlencoded')) {
    return call.json({ error: 'invalid_request', error_description: 'The body is no form' }, 400);
  }
  const outcome = exchangeTokens(call.var.state, await readForm(call));
  return call.json(outcome, 'error' in outcome ? 400 : 200);
});
