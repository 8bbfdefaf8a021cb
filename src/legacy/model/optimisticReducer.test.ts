/*
 * Runs a small list reducer through the same wrappers as the entities, `resetReducer` around
 * `optimisticReducer`, and checks what is seen and what is still pending after each sequence of
 * actions. Every added name is pushed to the end, so the list shows both which changes survived
 * and their order.
 */
import { List } from 'immutable';
import { createReducer } from './createReducer';
import type { PlainAction } from './Dispatch';
import { getOptimisticActions } from './getOptimisticActions';
import { type Optimistic, optimisticReducer } from './optimisticReducer';
import { resetReducer } from './resetReducer';
import { GRANT_REVOKED } from './sessionActions';

const add = (name: string) => ({ type: 'ADDED', payload: name });
const names = createReducer(List<string>(), { ADDED: (state, name: string) => state.push(name) });
const reducer = resetReducer(optimisticReducer(names));

const a = getOptimisticActions({ action: add('a') });
const b = getOptimisticActions({ action: add('b') });
const c = getOptimisticActions({ action: add('c') });
const plain = add('plain');

/**
 * The first action meets no state at all, as in a new store.
 */
const run = (...actions: PlainAction[]) =>
  actions.reduce<Optimistic<List<string>> | undefined>(reducer, undefined) as Optimistic<List<string>>;

// Each row gives the actions, the names then seen and the length of the history. In the row where
// a committed change survives, `b` stays in the history after its commit because `a` is still
// pending; the revert of `a` goes back to the empty list and replays `b`, which leaves `['b']`.
it.each([
  ['an open begin is seen', [a.begin], ['a'], 1],
  ['a commit keeps the change', [a.begin, plain, a.commit], ['a', 'plain'], 0],
  ['a revert keeps what else happened', [a.begin, plain, a.revert], ['plain'], 0],
  ['the older of two is committed, the newer reverted', [a.begin, b.begin, a.commit, b.revert], ['a'], 0],
  ['the older of two is reverted, the newer committed', [a.begin, b.begin, a.revert, b.commit], ['b'], 0],
  ['a committed change survives the revert of an older one', [a.begin, b.begin, b.commit, a.revert], ['b'], 0],
  ['three overlap', [a.begin, b.begin, plain, c.begin, b.revert, a.revert, plain, c.revert], ['plain', 'plain'], 0],
  ['the session ends in between', [a.begin, { type: GRANT_REVOKED }, plain, a.revert, a.commit], ['plain'], 0],
])('%s', (_, actions, expected, pending) => {
  // The action that creates the slice is not recorded in the history. Without `START` a leading
  // begin would be that action, and its revert would find nothing to take back.
  const state = run({ type: 'START' }, ...actions);
  expect(state.get('current').toJS()).toEqual(expected);
  expect(state.get('history')).toHaveLength(pending);
});

it('gives back the same state when nothing happened', () => {
  const state = run(plain);
  expect(reducer(state, { type: 'OTHER' })).toBe(state);
  // No begin of `a` is in the history, so its revert changes nothing.
  expect(reducer(state, a.revert)).toBe(state);
});

it('keeps the meta of the action, and one transaction id for all three', () => {
  const { begin, commit, revert } = getOptimisticActions({ action: { ...plain, meta: { origin: 'form' } } });
  expect(begin).toMatchObject({ ...plain, meta: { origin: 'form' } });
  expect(commit.meta.optimistic.transactionId).toBe(begin.meta.optimistic.transactionId);
  expect(revert.meta.optimistic.transactionId).toBe(begin.meta.optimistic.transactionId);
  expect(a.commit.meta.optimistic.transactionId).not.toBe(b.commit.meta.optimistic.transactionId);
});
