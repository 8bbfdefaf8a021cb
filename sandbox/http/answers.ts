import type { Call } from './Area.ts';
import { isOlderClient } from './callers.ts';

type Json = null | boolean | number | string | Json[] | { [name: string]: Json | undefined };

function dropNulls(value: Json | undefined): Json | undefined {
  if (Array.isArray(value)) return value.map((item) => dropNulls(item) ?? null);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, member]) => member !== null)
      .map(([name, member]) => [name, dropNulls(member)]),
  );
}

/** For records in which both clients take a null for a fault. */
export const answerWithoutNulls = (call: Call, value: object): Response =>
  call.json(dropNulls(JSON.parse(JSON.stringify(value))));

/** For records whose empty members the newer client wants as null, and the older one not at all. */
export const answerForCaller = (call: Call, value: object): Response =>
  isOlderClient(call) ? answerWithoutNulls(call, value) : call.json(value);

/** For the many calls of which the app reads only that they went well. */
export const answerNothing = (call: Call): Response => call.body(null, 204);

/** The part of a list that the query asks for; a limit of 0 means all. */
export function pageOf<Item>(call: Call, items: readonly Item[], defaultLimit = 10): Item[] {
  const read = (name: string, fallback: number) => {
    const value = call.req.query(`page[${name}]`);
    return value !== undefined && /^\d+$/.test(value) ? Number(value) : fallback;
  };
  const offset = read('offset', 0);
  const limit = read('limit', defaultLimit);
  return items.slice(offset, limit === 0 ? undefined : offset + limit);
}
