/*
 * Reads a customer's answer as 'later' or 'never' and turns it into the reminder to store, where
 * 'later' falls due three days on by the state's clock and 'never' has no due time.
 */
import type { Reminder } from '../../data/types/requests.ts';
import type { State } from '../../data/types/state.ts';
import { nullable, oneOf, type Reader, record } from '../../http/readers.ts';
import { secondsFromNow } from '../../state/currentTime.ts';

const readLater = record({ snoozed: oneOf(true) });
const readNever = record({ triggerAt: nullable(oneOf()) });

/** What the customer says to a question that comes back now and then. */
export const readReminder: Reader<'later' | 'never'> = (value, field) => {
  // The key alone picks the branch, whatever its value, so a body with snoozed set to false goes
  // to readLater and can't end up as 'never'.
  if (typeof value === 'object' && value !== null && 'snoozed' in value) {
    readLater(value, field);
    return 'later';
  }
  readNever(value, field);
  return 'never';
};

const snoozeSeconds = 3 * 24 * 3600;

export const answerReminder = (state: State, answer: 'later' | 'never'): Reminder =>
  answer === 'later'
    ? { snoozed: true, triggerAt: secondsFromNow(state, snoozeSeconds) }
    : { snoozed: false, triggerAt: null };
