/*
 * Answers for the account of the caller: reading it, changing name or password, closing it,
 * leaving feedback and counting what is new. Each route starts from requireCaller, which yields
 * the user and the grant behind the call. The user is the stored object itself, so writing to its
 * fields is all it takes to save a change. The grant adds whether the session is impersonated,
 * which the user records show.
 */
import { Hono } from 'hono';
import type { Area } from '../http/Area.ts';
import { answerForCaller, answerNothing } from '../http/answers.ts';
import { requireCaller } from '../http/callers.ts';
import { Refusal } from '../http/Refusal.ts';
import { readBody } from '../http/readBody.ts';
import { changes, oneOf, optional, record, text } from '../http/readers.ts';
import { requireHeaders } from '../http/requireHeaders.ts';
import { revokeGrants } from '../state/accounts.ts';
import { currentInstant } from '../state/currentTime.ts';
import { countersRecord } from '../views/countersRecord.ts';
import { meRecord } from '../views/meRecord.ts';
import { userRecord } from '../views/userRecord.ts';

const self = '/api/v1/users/self';

/** The logged-in user: who it is, and what belongs to the account itself. */
export const session: Area = new Hono();

session.get(self, (call) => {
  const { user, grant } = requireCaller(call);
  return call.json(userRecord(user, grant.impersonated));
});

session.get('/api/v1/aggregate/global/users/self', (call) => {
  const { user, grant } = requireCaller(call);
  return answerForCaller(call, meRecord(call.var.state, user, grant.impersonated));
});

/**
 * The header carries the password as base64 of its UTF-8 bytes. A missing header never matches,
 * nor does a stored null, since decoding gives a string.
 */
const isPasswordOf = (password: string | null, header: string | undefined) =>
  header !== undefined && Buffer.from(header, 'base64').toString('utf8') === password;

session.patch(self, async (call) => {
  const { user, grant } = requireCaller(call);
  const given = await readBody(
    call,
    changes({ name: optional(text), surname: optional(text), password: optional(text) }),
  );
  // The password comes before the names because it can still be refused; a wrong old password then
  // leaves the whole account as it was.
  if (given.password !== undefined) {
    // Somebody who never chose a password has no old one to show.
    const isAllowed = user.passwordChangedAt === null || isPasswordOf(user.password, call.req.header('Old-Password'));
    if (!isAllowed) throw new Refusal(403, 'The old password is wrong');
    user.password = given.password;
    // Besides recording the time, this ends the exemption above: from now on a change needs the
    // old password.
    user.passwordChangedAt = currentInstant(call.var.state);
  }
  user.name = given.name ?? user.name;
  user.surname = given.surname ?? user.surname;
  return answerForCaller(call, userRecord(user, grant.impersonated));
});

// The user is marked and stays in the state, so requests and messages that name this id still find
// it. The grants go as well, to end the sessions that are open.
session.delete(self, (call) => {
  const { user } = requireCaller(call);
  user.canceled = true;
  revokeGrants(call.var.state, user.id);
  return answerNothing(call);
});

session.post(`${self}/app-feedback`, async (call) => {
  const { user } = requireCaller(call);
  requireHeaders(call, 'X-Tarvelino-Application-Platform-Version');
  const content = await readBody(
    call,
    record({
      message: optional(text),
      role: text,
      touchpoint: oneOf('leaveAReview', 'requestMaker'),
      type: oneOf('AVOID_ASKING', 'NEGATIVE', 'POSITIVE'),
    }),
  );
  const at = currentInstant(call.var.state);
  // The spread keeps the mark of the other touchpoint: feedback on 'requestMaker' leaves an
  // earlier time under 'leaveAReview' alone.
  user.reviewMarks = { ...user.reviewMarks, [content.touchpoint]: at };
  call.var.state.observations.feedback.push({ userId: user.id, kind: 'app', content, at });
  return answerNothing(call);
});

session.get(`${self}/counters`, (call) => call.json(countersRecord(call.var.state, requireCaller(call).user)));
