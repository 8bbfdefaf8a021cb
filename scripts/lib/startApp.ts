import { type Sandbox, startSandbox } from '../../sandbox/server.ts';
import { startWebServer } from './startWebServer.ts';

type Options = {
  folder: string;
  /** 0 takes a free port. */
  webPort: number;
  sandboxPort: number;
  /** Build settings that differ from the sandbox's own. */
  settings?: Readonly<Record<string, string>>;
};

export type RunningApp = { origin: string; sandbox: Sandbox; stop: () => Promise<void> };

/** The browser version and its sandbox server, each knowing the other's address. */
export async function startApp({ folder, webPort, sandboxPort, settings }: Options): Promise<RunningApp> {
  let sandbox: Sandbox | undefined;
  const web = await startWebServer({
    folder,
    port: webPort,
    settings: () => ({ ...sandbox?.settings, ...settings }),
  });
  try {
    sandbox = await startSandbox({ port: sandboxPort, webOrigins: [web.origin] });
  } catch (error) {
    await web.stop();
    throw error;
  }
  const running = sandbox;
  return {
    origin: web.origin,
    sandbox: running,
    stop: async () => void (await Promise.all([web.stop(), running.stop()])),
  };
}
