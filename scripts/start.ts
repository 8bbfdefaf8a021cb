import { demoAccounts } from '../sandbox/data/demoAccounts.ts';
import { buildWeb } from './lib/buildWeb.ts';
import { fail } from './lib/fail.ts';
import { type RunningApp, startApp } from './lib/startApp.ts';

const webPort = Number(process.env.PORT ?? 3000);
const sandboxPort = Number(process.env.SANDBOX_PORT ?? 4000);

const { outputDir } = buildWeb({
  onStart: () => console.log('Building the browser version (once for each change; takes about a minute) …'),
});

let app: RunningApp;
try {
  app = await startApp({ folder: outputDir, webPort, sandboxPort });
} catch (error) {
  if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
  const port = (error as { port?: number }).port;
  fail(`Port ${port} is taken. Stop what uses it, or choose another: PORT=3001 SANDBOX_PORT=4001 npm start`);
}

const width = Math.max(...demoAccounts.map(({ email }) => email.length));
console.log(`
  The app:      ${app.origin}
  Its sandbox:  ${app.sandbox.origin}

  Demo accounts (password "secret"):
${demoAccounts.map(({ email, description }) => `    ${email.padEnd(width)}  ${description}`).join('\n')}

  Stop with Ctrl+C.`);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, async () => {
    await app.stop();
    process.exit(0);
  });
}
