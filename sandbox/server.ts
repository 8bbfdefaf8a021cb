import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { createState } from './data/createState.ts';
import type { Instant } from './data/types/primitives.ts';
import type { ServerSettings, State } from './data/types/state.ts';
import { createApp } from './http/createApp.ts';
import { type SandboxSettings, sandboxSettings } from './sandboxSettings.ts';

type Options = {
  /** 0 takes a free one. */
  port: number;
  /** Where other machines reach the server; without it only this one can. */
  origin?: string;
  /** Where the app is served: only its pages may read answers and hear of logins. */
  webOrigins: readonly string[];
  /** The moment at which the server's time starts. */
  now?: Instant;
  settings?: Partial<ServerSettings>;
};

export type Sandbox = {
  origin: string;
  state: State;
  /** What a build of the app needs to know to talk to this server. */
  settings: SandboxSettings;
  stop: () => Promise<void>;
};

/** Starts the local marketplace. */
export async function startSandbox({ port, webOrigins, now, settings, ...options }: Options): Promise<Sandbox> {
  const server = createServer();
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, options.origin === undefined ? 'localhost' : '0.0.0.0', resolve);
  });
  const { origin = `http://localhost:${(server.address() as AddressInfo).port}` } = options;
  const state = createState({ now, origin, settings });
  server.on('request', getRequestListener(createApp(state, webOrigins).fetch));
  return {
    origin,
    state,
    settings: sandboxSettings(origin),
    stop: () =>
      new Promise((resolve) => {
        // A server that was stopped before reports so, which changes nothing.
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
