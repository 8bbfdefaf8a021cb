import { once } from 'node:events';
import { createServer } from 'node:net';
import { fail } from './fail.ts';

/** Ends the command when something else uses one of its ports. `remedy` runs it with others. */
export async function checkPorts(ports: readonly number[], remedy: string): Promise<void> {
  const servers = ports.map(() => createServer());
  for (const [index, server] of servers.entries()) {
    await once(server.listen(ports[index]), 'listening').catch(() =>
      fail(`Port ${ports[index]} is taken. Stop what uses it, or choose another: ${remedy}`),
    );
  }
  await Promise.all(servers.map((server) => once(server.close(), 'close')));
}
