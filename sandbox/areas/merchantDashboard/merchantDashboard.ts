/*
 * Answers one POST route by running the document it gets against the schema, with a root object
 * made for each call from the state and the caller's merchant. Faults of the document come back
 * from `graphql` as part of its result, while a refused caller is turned into the same kind of
 * body here.
 */
import { type ExecutionResult, graphql } from 'graphql';
import { Hono } from 'hono';
import type { Area } from '../../http/Area.ts';
import { requireMerchant } from '../../http/callers.ts';
import { Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { anything, nullable, optional, record, text } from '../../http/readers.ts';
import { createInbox } from './inbox.ts';
import { schema } from './schema.ts';

/** The merchant's inbox, asked for by documents instead of paths. */
export const merchantDashboard: Area = new Hono();

merchantDashboard.post('/api/merchant-dashboard-api', async (call) => {
  const { query, operationName, variables } = await readBody(
    call,
    record({ query: text, operationName: optional(nullable(text)), variables: anything }),
  );
  let result: ExecutionResult;
  // The body is read before this block, so a refusal of the body itself isn't caught here.
  try {
    result = await graphql({
      schema,
      source: query,
      operationName,
      variableValues: variables as Record<string, unknown> | null | undefined,
      rootValue: createInbox(call.var.state, requireMerchant(call).merchant),
    });
  } catch (error) {
    // Even a bad token gets the status of an answer here, and the reason inside.
    if (!(error instanceof Refusal)) throw error;
    return call.json({ errors: [{ message: error.message, extensions: { code: error.code } }] });
  }
  return call.json(result);
});
