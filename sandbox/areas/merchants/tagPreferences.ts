/*
 * Lets a merchant list, read and delete the preferences kept for its tags. Each route takes the
 * merchant from requireOwnProfile and sees just the entries in the state's shared list that carry
 * that merchant's id. Deletion replaces the list only after the checks on debt and on the last tag
 * have passed, so a refusal leaves the preferences as they were.
 */
import { Hono } from 'hono';
import type { Preference } from '../../data/types/merchants.ts';
import type { Area, Call } from '../../http/Area.ts';
import { answerNothing } from '../../http/answers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { requireByIdentifier } from '../../http/requireByIdentifier.ts';
import { preferenceRecord } from '../../views/preferenceRecord.ts';
import { requireOwnProfile } from './access.ts';

/** What a merchant does for whom, where and at what price, tag by tag. */
export const tagPreferences: Area = new Hono();

const path = '/api/v1/merchants/:merchant/tag-preferences';

function ownPreferences(call: Call): Preference[] {
  const merchant = requireOwnProfile(call);
  return call.var.state.preferences.filter(({ merchantId }) => merchantId === merchant.id);
}

function requirePreference(call: Call): Preference {
  const { id } = requireByIdentifier(call.var.state.tags, call.req.param('tag'));
  const preference = ownPreferences(call).find(({ tagId }) => tagId === id);
  if (preference === undefined) throw new Refusal(404, 'The merchant has no such tag');
  return preference;
}

tagPreferences.get(path, (call) =>
  call.json(ownPreferences(call).map((preference) => preferenceRecord(call.var.state, preference))),
);

tagPreferences.get(`${path}/:tag`, (call) => call.json(preferenceRecord(call.var.state, requirePreference(call))));

tagPreferences.delete(`${path}/:tag`, (call) => {
  const { state } = call.var;
  const preference = requirePreference(call);
  // Wallets are kept by user and preferences by merchant, so the debt check needs the profile's
  // userId.
  const { userId } = requireOwnProfile(call);
  if (state.wallets.some((wallet) => wallet.userId === userId && wallet.insolvent)) {
    throw new Refusal(422, 'The merchant owes credits', errorCodes.insolventUser);
  }
  // Counted before the removal: a length of 1 means that the preference found above is the last
  // one.
  if (ownPreferences(call).length === 1) {
    throw new Refusal(422, 'A merchant keeps at least one tag', errorCodes.merchantCannotDeleteLastTag);
  }
  // Compares by reference, which works because filter and find hand out the state's own objects; a
  // copy would remove nothing.
  state.preferences = state.preferences.filter((other) => other !== preference);
  return answerNothing(call);
});
