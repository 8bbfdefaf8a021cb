import type { AddressInfo } from 'node:net';
import { createAdaptorServer } from '@hono/node-server';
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
export async function startSandbox({ port, origin, webOrigins, now, settings }: Options): Promise<Sandbox> {
  const state = createState({ now, settings });
  const server = createAdaptorServer({ fetch: createApp(state, webOrigins).fetch });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, origin === undefined ? 'localhost' : '0.0.0.0', resolve);
  });
  state.origin = origin ?? `http://localhost:${(server.address() as AddressInfo).port}`;
  return {
    origin: state.origin,
    state,
    settings: sandboxSettings(state.origin),
    stop: () =>
      new Promise((resolve, reject) => {
        server.close((error) => (error ? reject(error) : resolve()));
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
