import { spawn } from 'node:child_process';
import { startSandbox } from '../sandbox/server.ts';
import { checkPorts } from './lib/checkPorts.ts';
import { root } from './lib/root.ts';

const port = Number(process.env.PORT ?? 8081);
const sandboxPort = Number(process.env.SANDBOX_PORT ?? 4000);

await checkPorts([port, sandboxPort], 'PORT=8082 SANDBOX_PORT=4001 npm run dev');
const sandbox = await startSandbox({ port: sandboxPort, webOrigins: [`http://localhost:${port}`] });

// Build settings are written in capitals in the environment: environmentName becomes ENVIRONMENT_NAME.
const variable = (name: string) => `EXPO_PUBLIC_${name.replace(/([a-z])([A-Z])/g, '$1_$2').toUpperCase()}`;
const settings = Object.entries(sandbox.settings).map(([name, value]) => [variable(name), value]);

const expo = spawn('expo', ['start', '--web', '--port', String(port), ...process.argv.slice(2)], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, ...Object.fromEntries(settings), EXPO_NO_TELEMETRY: '1' },
});

// Ctrl+C reaches both; the sandbox waits until the development server has ended.
process.on('SIGINT', () => undefined);
process.on('SIGTERM', () => expo.kill());
expo.on('close', async (code) => {
  await sandbox.stop();
  process.exit(code ?? 0);
});
