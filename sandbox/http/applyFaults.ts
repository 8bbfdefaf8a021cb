import { setTimeout as wait } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { MiddlewareHandler } from 'hono';
import type { Call, Fault } from '../data/types/observations.ts';
import type { Environment } from './Area.ts';

const operationOf = (body: unknown) =>
  typeof body === 'object' && body !== null && 'operationName' in body ? body.operationName : undefined;

const matches = (fault: Fault, { method, path, body }: Call) =>
  (fault.method === undefined || fault.method === method) &&
  (fault.operationName === undefined || fault.operationName === operationOf(body)) &&
  new RegExp(`^${fault.path.split('*').map(RegExp.escape).join('.*')}$`).test(path);

/** Gives the answers that the control surface ordered, in place of the endpoints'. */
export const applyFaults: MiddlewareHandler<Environment & { Bindings: HttpBindings }> = async (call, next) => {
  const { state } = call.var;
  const fault = state.faults.find((candidate) => matches(candidate, call.var.recorded));
  if (fault === undefined) return next();

  fault.times = (fault.times ?? 1) - 1;
  if (fault.times <= 0) state.faults = state.faults.filter((other) => other !== fault);
  // A server that was stopped doesn't wait for what it owes.
  if (fault.delayMs !== undefined) await wait(fault.delayMs, undefined, { ref: false });
  if (fault.drop) {
    // The request alone wouldn't do: once it has been read, its end leaves the connection open.
    call.env.incoming.socket.destroy();
    return RESPONSE_ALREADY_SENT;
  }
  // A fault that is only a delay lets the endpoint answer.
  if (fault.status === undefined && fault.body === undefined) return next();
  const { status = 200, body = { code: status, details: [] } } = fault;
  return Response.json(body, { status });
};
