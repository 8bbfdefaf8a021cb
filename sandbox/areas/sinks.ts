import { Hono } from 'hono';
import type { Area } from '../http/Area.ts';
import { readBody } from '../http/readBody.ts';
import { anything, listOf, record, text } from '../http/readers.ts';

/** Services that only listen, kept readable for tests: analytics events and crash reports. */
export const sinks: Area = new Hono();

sinks.post('/collector/com.snowplowanalytics.snowplow/tp2', async (call) => {
  const { data } = await readBody(call, record({ schema: text, data: listOf(anything) }));
  call.var.state.observations.events.push(...data);
  return call.text('ok');
});

/** A report's attachment may be any text. */
function parseLine(line: string): unknown {
  try {
    return JSON.parse(line);
  } catch {
    return line;
  }
}

sinks.post('/crash/api/1/envelope/', async (call) => {
  const lines = (await call.req.text()).split('\n').filter((line) => line !== '');
  call.var.state.observations.crashReports.push(lines.map(parseLine));
  return call.json({});
});

sinks.get('/api/beamer/counter', (call) => call.json({ count: call.req.query('userUuid') ? 2 : 0 }));
