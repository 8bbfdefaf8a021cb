/*
 * Builds the login page, with a password form or, when the app asked for a social network, that
 * network's consent page. Everything sits in one form without an action, so it posts to the
 * address it was loaded from, query included. The pressed button's name and value tell the server
 * what was chosen, and a hidden field tells whether the page runs in a pop-up.
 */
import { html } from 'hono/html';
import { demoAccounts } from '../../data/demoAccounts.ts';
import type { SocialProvider } from '../../data/types/accounts.ts';
import { pageLayout } from './pageLayout.ts';

const providerNames = { facebook: 'Facebook', google: 'Google' };

type LoginPage = {
  /** Whose page the app asked for. */
  provider: SocialProvider | null;
  /** Where the same login goes on with a social network. */
  addressOf: (provider: SocialProvider) => string;
};

/**
 * Without formnovalidate, a half-typed e-mail address would keep the browser from sending the
 * cancellation.
 */
const cancel = html`<button class="quiet" name="action" value="cancel" formnovalidate>Annulla</button>`;

/**
 * The checkbox belongs to the same form as the buttons, so its value travels with the account that
 * is pressed.
 */
const accounts = html`
  <h2>Account dimostrativi</h2>
  <label class="tick"><input type="checkbox" name="operator" value="yes"> Entra come operatore</label>
  <ul class="accounts">${demoAccounts.map(
    ({ email, summary }) =>
      html`<li><button name="account" value="${email}" formnovalidate>${email}<small>${summary}</small></button></li>`,
  )}</ul>`;

/**
 * The social links don't submit the form: they load this page again with the provider in the
 * state, which leads to the consent page.
 */
const withPassword = (addressOf: LoginPage['addressOf']) => html`
  <section>
    <h1>Accedi</h1>
    <p>Inserisci le credenziali del tuo account Tarvelino.</p>
    <label>E-mail <input name="email" type="email" autocomplete="username" inputmode="email"></label>
    <label>Password <input name="password" type="password" autocomplete="current-password"></label>
    <button name="action" value="log-in">Accedi</button>
    <a href="${addressOf('google')}">Continua con Google</a>
    <a href="${addressOf('facebook')}">Continua con Facebook</a>
    ${cancel}
  </section>
  <section>${accounts}</section>`;

const withProvider = (provider: SocialProvider) => html`
  <section>
    <h1>Continua con ${providerNames[provider]}</h1>
    <p>Tarvelino riceverà il tuo nome e il tuo indirizzo e-mail. Scegli con quale account continuare.</p>
    <button class="quiet" name="action" value="refuse-consent">Non condividere la mia e-mail</button>
    ${cancel}
  </section>
  <section>${accounts}</section>`;

/** The first page that somebody sees who tries the app: a form, and every demo account one tap away. */
export const loginPage = ({ provider, addressOf }: LoginPage) =>
  pageLayout(
    'Accedi a Tarvelino',
    html`<form method="post">
      <input type="hidden" name="window" value="page">
      ${provider === null ? withPassword(addressOf) : withProvider(provider)}
    </form>
    <script>if (window.opener) document.querySelector('[name=window]').value = 'popup';</script>`,
  );
