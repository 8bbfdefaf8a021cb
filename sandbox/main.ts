/*
 * Runs the sandbox as its own process, configured from environment variables; the first SIGINT or
 * SIGTERM closes the server before the process exits.
 */
import { startSandbox } from './server.ts';

const port = Number(process.env.SANDBOX_PORT ?? 4000);
const webOrigins = (process.env.WEB_ORIGINS ?? 'http://localhost:3000,http://localhost:8081').split(',');

const { origin, stop } = await startSandbox({ port, webOrigins, origin: process.env.SANDBOX_ORIGIN });
console.log(`The sandbox answers at ${origin}. Stop with Ctrl+C.`);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, async () => {
    await stop();
    process.exit(0);
  });
}
