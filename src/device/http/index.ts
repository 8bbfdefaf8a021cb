/*
 * Sends one request with `fetch` and reads the whole answer as text. A form is first encoded to
 * bytes, while a text body goes out as it is.
 */
import { encodeMultipart } from './encodeMultipart';
import type { Http } from './types';

/** A browser drops the headers that it doesn't let a page set, such as `Referer`. */
export const http: Http = {
  async send({ body, headers, ...request }) {
    const form = typeof body === 'object' ? encodeMultipart(body) : undefined;
    const allHeaders = new Headers(headers);
    // Set after the caller's headers, and in place of a content type among them, whatever its
    // case: the server needs the boundary to split the form.
    if (form) allHeaders.set('Content-Type', form.contentType);
    const response = await fetch(request.url, {
      ...request,
      headers: allHeaders,
      body: form ? form.bytes : (body as string | undefined),
    });
    const answered: Record<string, string> = {};
    response.headers.forEach((value, name) => {
      answered[name.toLowerCase()] = value;
    });
    return {
      status: response.status,
      statusText: response.statusText,
      headers: answered,
      body: await response.text(),
    };
  },
};
