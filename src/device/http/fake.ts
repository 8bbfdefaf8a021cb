/*
 * Plays a server: `send` hands the request to `httpFake.answer` and fills in what the answer
 * leaves out. An aborted signal rejects with an `AbortError`, before the call or while it waits.
 */
import { type Fake, operation, settable } from '../../testing/fakes';
import type { Http, HttpRequest, HttpResponse } from './types';

type Answer = Partial<Omit<HttpResponse, 'body'>> & { body?: unknown };

/** `answer` plays the server. A body that is no text is sent as JSON. Without it every call gets an empty 200. */
export const httpFake = settable(() => ({
  answer: (_request: HttpRequest): Answer | Promise<Answer> => ({}),
}));

const aborted = () => Object.assign(new Error('Aborted'), { name: 'AbortError' });

export const http: Fake<Http> = {
  send: operation(async (request: HttpRequest): Promise<HttpResponse> => {
    const { signal } = request;
    if (signal?.aborted) throw aborted();
    // Whichever settles first counts, so an abort after the answer changes nothing. An `answer`
    // that throws at once rejects as well, since the promise's executor catches it.
    const { body = '', ...rest } = await new Promise<Answer>((resolve, reject) => {
      signal?.addEventListener('abort', () => reject(aborted()));
      Promise.resolve(httpFake.answer(request)).then(resolve, reject);
    });
    const isText = typeof body === 'string';
    // What the answer names replaces the defaults. Its `headers` replace them whole, so a JSON
    // answer with headers of its own must name its content type too.
    return {
      status: 200,
      statusText: '',
      headers: isText ? {} : { 'content-type': 'application/json' },
      ...rest,
      body: isText ? body : JSON.stringify(body),
    };
  }),
};
