/*
 * Starts the app with its sandbox for use by hand and prints where they are and who can log in.
 * The ports are checked before the build, so a taken one shows at once and not after a minute's
 * wait. The process then stays up until a signal stops both servers.
 */
import { demoAccounts } from '../sandbox/data/demoAccounts.ts';
import { buildWeb } from './lib/buildWeb.ts';
import { checkPorts } from './lib/checkPorts.ts';
import { startApp } from './lib/startApp.ts';

const webPort = Number(process.env.PORT ?? 3000);
const sandboxPort = Number(process.env.SANDBOX_PORT ?? 4000);

await checkPorts([webPort, sandboxPort], 'PORT=3001 SANDBOX_PORT=4001 npm start');
const { outputDir } = buildWeb({
  onStart: () => console.log('Building the browser version (once for each change; takes about a minute) …'),
});

const app = await startApp({ folder: outputDir, webPort, sandboxPort });

const width = Math.max(...demoAccounts.map(({ email }) => email.length));
console.log(`
  The app:      ${app.origin}
  Its sandbox:  ${app.sandbox.origin}

  Demo accounts (password "secret"):
${demoAccounts.map(({ email, description }) => `    ${email.padEnd(width)}  ${description}`).join('\n')}

  Stop with Ctrl+C.`);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  // Each handler works once, so a second Ctrl+C ends the process at once if stopping hangs.
  process.once(signal, async () => {
    await app.stop();
    process.exit(0);
  });
}
