/*
 * Shows merchants in two forms, one for their owner and one for the public, and takes changes to a
 * profile. `changeProfile` alters the very merchant that the state holds, so the record built
 * after it already shows the result.
 */
import { Hono } from 'hono';
import type { Area } from '../../http/Area.ts';
import { answerForCaller, answerWithoutNulls } from '../../http/answers.ts';
import { requireCaller } from '../../http/callers.ts';
import { readBody } from '../../http/readBody.ts';
import { requireByIdentifier } from '../../http/requireByIdentifier.ts';
import { merchantRecord } from '../../views/merchantRecord.ts';
import { publicMerchantRecord } from '../../views/publicMerchantRecord.ts';
import { requireOwnProfile } from './access.ts';
import { changeProfile, readProfileChanges } from './changeProfile.ts';

/** Merchants as they show themselves, to their customers and to themselves. */
export const profiles: Area = new Hono();

profiles.get('/api/v1/users/self/merchants', (call) => {
  const { user } = requireCaller(call);
  const { state } = call.var;
  // Somebody without a merchant gets an empty list, not a refusal.
  const own = state.merchants.filter(({ userId }) => userId === user.id);
  return call.json(own.map((merchant) => merchantRecord(state, merchant)));
});

profiles.patch('/api/v1/merchants/:merchant', async (call) => {
  // Ownership is settled before the body is read, so a stranger is refused whatever was sent.
  const merchant = requireOwnProfile(call);
  changeProfile(call, merchant, await readBody(call, readProfileChanges));
  return answerForCaller(call, merchantRecord(call.var.state, merchant));
});

profiles.get('/api/v1/aggregate/public/merchants/:merchant', (call) => {
  const { state } = call.var;
  // No caller is asked for: this view is open to guests.
  const merchant = requireByIdentifier(state.merchants, call.req.param('merchant'));
  return answerWithoutNulls(call, publicMerchantRecord(state, merchant));
});
