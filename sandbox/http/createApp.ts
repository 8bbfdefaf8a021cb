/*
 * Builds the app as a chain in which order decides: state first, then the cross-origin rules, the
 * control routes, recording, faults and at last the areas. What no route answers, or what is
 * thrown on the way, ends in the two handlers at the bottom.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { control } from '../areas/control.ts';
import { areas } from '../areas.ts';
import type { State } from '../data/types/state.ts';
import type { Environment } from './Area.ts';
import { applyFaults } from './applyFaults.ts';
import { Refusal } from './Refusal.ts';
import { recordCalls } from './recordCalls.ts';

const sentHeaders = [
  'Accept',
  'Authorization',
  'Cache-Control',
  'Content-Type',
  'Old-Password',
  'X-Tarvelino-Application-Platform',
  'X-Tarvelino-Application-Platform-Version',
  'X-Tarvelino-Application-Version',
  'X-Tarvelino-Client-Fingerprint',
  'X-Tarvelino-Client-Session-ID',
  'X-Tarvelino-Experiment',
];

const answeredHeaders = [
  'X-Tarvelino-Autologin-Code',
  'X-Tarvelino-Merchants-Selection-Token',
  'X-Tarvelino-PhoneNumber-Verification-Optional',
  'X-Tarvelino-PhoneNumber-Verified',
];

/** All areas behind the rules that hold for every endpoint. */
export function createApp(state: State, webOrigins: readonly string[]): Hono<Environment> {
  const app = new Hono<Environment>();

  // Comes first because the later steps read the state from the call.
  app.use(async (call, next) => {
    call.set('state', state);
    call.set('webOrigins', webOrigins);
    await next();
  });
  app.use(
    cors({
      origin: [...webOrigins],
      allowMethods: ['GET', 'POST', 'PATCH', 'DELETE'],
      allowHeaders: sentHeaders,
      exposeHeaders: answeredHeaders,
      maxAge: 600,
    }),
  );

  // Mounted ahead of recording and faults, so that a fault on `*` can't block the very routes that
  // control them.
  app.route('/__control', control);
  // Must precede `applyFaults`, which matches against the recorded call.
  app.use(recordCalls);
  app.use(applyFaults);
  for (const area of areas) app.route('/', area);

  app.notFound((call) => {
    state.observations.unknownCalls.push(call.var.recorded);
    return call.json({ code: 404, details: [] }, 404);
  });

  app.onError((error, call) => {
    if (error instanceof Refusal) {
      const { status, code, details, message } = error;
      return call.json({ code, details, reason: message }, status);
    }
    // Only unexpected errors are logged; a `Refusal` is an ordinary answer.
    console.error(error);
    return call.json({ code: 500, details: [] }, 500);
  });

  return app;
}
