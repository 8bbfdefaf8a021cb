/*
 * Asks a real server on a free port for the current user without credentials, expecting 401.
 */
import { startSandbox } from './server.ts';

it('starts', async () => {
  const { origin, stop } = await startSandbox({ port: 0, webOrigins: ['http://localhost:3000'] });
  const answer = await fetch(`${origin}/api/v1/users/self`);
  expect(answer.status).toBe(401);
  expect(await answer.json()).toEqual({});
  await stop();
});
