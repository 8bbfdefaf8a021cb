/*
 * Runs commands as child processes and reports on the console how each one ended. Output is held
 * back and shown only for a stage that fails, so stages that run side by side don't mix their
 * lines. A failure doesn't stop the later groups; it shows in the summary and in the returned
 * boolean.
 */
import { spawn } from 'node:child_process';
import { root } from './root.ts';

export type Stage = { name: string; command: readonly string[]; env?: Record<string, string> };

type Result = { name: string; passed: boolean };

const runStage = ({ name, command, env }: Stage): Promise<Result> =>
  new Promise((resolve) => {
    const startedAt = Date.now();
    const [program = '', ...args] = command;
    const child = spawn(program, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const collect = (chunk: Buffer) => {
      output += chunk;
    };
    child.stdout.on('data', collect);
    child.stderr.on('data', collect);
    // A program that can't be started is reported here. Without a listener this event would end
    // the whole run.
    child.on('error', (error) => {
      output += error;
    });
    // `close` comes after both output streams have ended, unlike `exit`, so the output is complete
    // when it is printed.
    child.on('close', (code) => {
      const passed = code === 0;
      console.log(`${passed ? '✓' : '✗'} ${name} (${((Date.now() - startedAt) / 1000).toFixed(1)} s)`);
      if (!passed) console.log(output.trimEnd());
      resolve({ name, passed });
    });
  });

/** Runs the stages of a group side by side, the groups one after the other; says of each stage how it ended. */
export async function runStages(...groups: ReadonlyArray<readonly Stage[]>): Promise<boolean> {
  const results: Result[] = [];
  // A group starts once every stage of the one before has settled; put a stage that needs
  // another's output into a later group.
  for (const group of groups) results.push(...(await Promise.all(group.map(runStage))));
  const failed = results.filter(({ passed }) => !passed);
  if (failed.length > 0) console.log(`\nFailed: ${failed.map(({ name }) => name).join(', ')}`);
  console.log(`\nstages: ${results.length - failed.length} passed, ${failed.length} failed`);
  return failed.length === 0;
}
