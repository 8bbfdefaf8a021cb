import type { Context, Hono } from 'hono';
import type { Call as RecordedCall } from '../data/types/observations.ts';
import type { State } from '../data/types/state.ts';

export type Environment = { Variables: { state: State; webOrigins: readonly string[]; recorded: RecordedCall } };

/** One call: what was asked, and the server's state to answer from. */
export type Call = Context<Environment>;

/** The routes of one part of the marketplace. */
export type Area = Hono<Environment>;
