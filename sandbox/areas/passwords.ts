/*
 * Lets a user in through a mailed autologin link or through a mailed password reset. Mails are
 * recorded among the state's observations, where their links can be read. The two halves of a
 * reset share the state's resetTokens: forgot-password adds an entry there, and reset-password
 * must find it unused and unexpired before it changes the password.
 */
import { Hono } from 'hono';
import type { Mail } from '../data/types/observations.ts';
import type { State } from '../data/types/state.ts';
import type { Area } from '../http/Area.ts';
import { answerNothing } from '../http/answers.ts';
import { requireCaller } from '../http/callers.ts';
import { Refusal } from '../http/Refusal.ts';
import { readBody } from '../http/readBody.ts';
import { optional, record, text } from '../http/readers.ts';
import { createAutologinCode, findUserByEmail } from '../state/accounts.ts';
import { currentInstant, isPast, secondsFromNow } from '../state/currentTime.ts';

const sendMail = (state: State, mail: Pick<Mail, 'kind' | 'link' | 'to'>) => {
  state.observations.mails.push({ ...mail, sentAt: currentInstant(state) });
};

/** Ways to log in for somebody who has no password at hand. */
export const passwords: Area = new Hono();

// The call checks the caller and stores nothing.
passwords.post('/api/v1/users/self/sessions', (call) => {
  requireCaller(call);
  return answerNothing(call);
});

passwords.post('/api/v1/users/magic-link', async (call) => {
  const { state } = call.var;
  const { email } = await readBody(call, record({ email: text }));
  const user = findUserByEmail(state, email);
  if (user === undefined) throw new Refusal(404, 'No account has this address');
  const link = `${state.origin}/authentication/autologin/${createAutologinCode(state, user.id)}`;
  sendMail(state, { kind: 'magic-link', to: user.email, link });
  return answerNothing(call);
});

passwords.post('/api/v1/users/forgot-password', async (call) => {
  const { state } = call.var;
  const { email } = await readBody(call, record({ email: text }));
  const user = findUserByEmail(state, email);
  // An unknown address gets the same answer, so that nobody learns who has an account.
  if (user === undefined) return answerNothing(call);
  // One open token per user: with a life of 3600 seconds, a link asked for at 10:00 makes a
  // request at 10:30 end in 409, while one at 11:30 gets a new token. A used token doesn't block
  // the next.
  const isUnderway = state.resetTokens.some(
    ({ userId, used, expiresAt }) => userId === user.id && !used && !isPast(state, expiresAt),
  );
  if (isUnderway) throw new Refusal(409, 'The last link is still good');
  const token = crypto.randomUUID();
  state.resetTokens.push({ token, userId: user.id, used: false, expiresAt: secondsFromNow(state, 3600) });
  // URLSearchParams encodes the address for the link; a plus sign in it becomes %2B and so isn't
  // read back as a space.
  const query = new URLSearchParams({ token, email: user.email });
  sendMail(state, {
    kind: 'reset-password',
    to: user.email,
    link: `${state.origin}/authentication/reset-password?${query}`,
  });
  return answerNothing(call);
});

passwords.post('/api/v1/users/reset-password', async (call) => {
  const { state } = call.var;
  // The token may be missing from the body; it then matches no entry and ends in the same 422 as
  // an unknown one.
  const { password, token } = await readBody(call, record({ password: text, token: optional(text) }));
  const reset = state.resetTokens.find((candidate) => candidate.token === token);
  // With no reset entry the id compared is undefined, which fits no user; a canceled account is
  // passed over too.
  const user = state.users.find(({ id, canceled }) => id === reset?.userId && !canceled);
  if (reset === undefined || user === undefined || reset.used || isPast(state, reset.expiresAt)) {
    throw new Refusal(422, 'The link is no longer good');
  }
  // Marked once every check has passed, so a refused attempt doesn't use up the link, while a
  // second reset with the same token is refused.
  reset.used = true;
  user.password = password;
  user.passwordChangedAt = currentInstant(state);
  call.header('X-Tarvelino-Autologin-Code', createAutologinCode(state, user.id));
  return answerNothing(call);
});
