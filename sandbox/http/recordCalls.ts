import type { MiddlewareHandler } from 'hono';
import type { Call, Environment } from './Area.ts';

/** Enough for any test, and a server that runs for days doesn't grow. */
const limit = 2000;

const isMultipart = (call: Call) => call.req.header('Content-Type')?.startsWith('multipart/') ?? false;

async function bodyOf(call: Call): Promise<unknown> {
  if (call.req.method === 'GET' || isMultipart(call)) return null;
  const text = await call.req.text();
  try {
    return JSON.parse(text);
  } catch {
    return text === '' ? null : text;
  }
}

/** Writes down what the app asked, for tests that look at it. */
export const recordCalls: MiddlewareHandler<Environment> = async (call, next) => {
  const { calls } = call.var.state.observations;
  const entry = {
    method: call.req.method,
    path: call.req.path,
    query: { ...call.req.query() },
    headers: { ...call.req.header() },
    body: await bodyOf(call),
    status: 0,
  };
  call.set('recorded', entry);
  calls.push(entry);
  if (calls.length > limit) calls.shift();
  await next();
  entry.status = call.res.status;
};
