import { spawn } from 'node:child_process';
import { startSandbox } from '../sandbox/server.ts';
import { fail } from './lib/fail.ts';
import { root } from './lib/root.ts';

const port = Number(process.env.PORT ?? 8081);
const sandboxPort = Number(process.env.SANDBOX_PORT ?? 4000);

const sandbox = await startSandbox({ port: sandboxPort, webOrigins: [`http://localhost:${port}`] }).catch((error) => {
  if (error.code !== 'EADDRINUSE') throw error;
  return fail(`Port ${sandboxPort} is taken. Stop what uses it, or choose another: SANDBOX_PORT=4001 npm run dev`);
});

// Build settings are written in capitals in the environment: environmentName becomes ENVIRONMENT_NAME.
const variable = (name: string) => `EXPO_PUBLIC_${name.replace(/([a-z])([A-Z])/g, '$1_$2').toUpperCase()}`;
const settings = Object.entries(sandbox.settings).map(([name, value]) => [variable(name), value]);

const expo = spawn('expo', ['start', '--web', '--port', String(port), ...process.argv.slice(2)], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, ...Object.fromEntries(settings), EXPO_NO_TELEMETRY: '1' },
});

expo.on('close', async (code) => {
  await sandbox.stop();
  process.exit(code ?? 0);
});
