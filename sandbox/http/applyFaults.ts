import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { MiddlewareHandler } from 'hono';
import type { Fault } from '../data/types/observations.ts';
import type { Environment } from './Area.ts';

const matches = (fault: Fault, method: string, path: string) =>
  (fault.method === undefined || fault.method === method) &&
  new RegExp(`^${fault.path.split('*').map(RegExp.escape).join('.*')}$`).test(path);

/** Gives the answers that the control surface ordered, in place of the endpoints'. */
export const applyFaults: MiddlewareHandler<Environment & { Bindings: HttpBindings }> = async (call, next) => {
  const { state } = call.var;
  const fault = state.faults.find((candidate) => matches(candidate, call.req.method, call.req.path));
  if (fault === undefined) return next();

  fault.times = (fault.times ?? 1) - 1;
  if (fault.times <= 0) state.faults = state.faults.filter((other) => other !== fault);
  if (fault.delayMs !== undefined) await new Promise((resolve) => setTimeout(resolve, fault.delayMs));
  if (fault.drop) {
    call.env.incoming.destroy();
    return RESPONSE_ALREADY_SENT;
  }
  // A fault that is only a delay lets the endpoint answer.
  if (fault.status === undefined && fault.body === undefined) return next();
  return Response.json(fault.body ?? { code: fault.status ?? 500, details: [] }, { status: fault.status ?? 500 });
};
