/*
 * Sends requests through the real `http` while a spy takes the place of `fetch`. One test reads
 * back the form that was sent, the other looks at what an answer is turned into.
 */
import { http } from './index';

const server = jest.spyOn(globalThis, 'fetch');

afterAll(() => server.mockRestore());

test('a form arrives with its parts in order, the file last, under the boundary that the header names', async () => {
  server.mockResolvedValueOnce(new Response(null, { status: 204 }));
  // Bytes 13, 10, 45, 45 are a line break and two hyphens, the way a boundary begins, and 255
  // never occurs in UTF-8. They arrive whole only if the file is neither split nor treated as
  // text.
  const bytes = Uint8Array.from([0, 13, 10, 45, 45, 255]);

  // The given content type names no boundary, and the file name holds a quotation mark and a line
  // break, which would end its header early if written as they are.
  await http.send({
    method: 'POST',
    url: 'https://storage.example/',
    headers: { 'content-type': 'multipart/form-data', Accept: '*/*' },
    body: {
      parts: [
        ['key', 'è/"x"'],
        ['policy', 'one\r\ntwo'],
      ],
      file: { name: 'file', fileName: 'a"\r\nb.png', type: 'image/png', bytes },
    },
  });

  // The platform's own parser reads the form, which works only if the header names the boundary
  // used in the body.
  const sent = new Request('https://storage.example/', server.mock.calls[0]?.[1]);
  expect(sent.headers.get('accept')).toBe('*/*');
  const form = [...((await sent.formData()) as unknown as Iterable<[string, string | File]>)];
  expect(form.map(([name]) => name)).toEqual(['key', 'policy', 'file']);
  expect(form.slice(0, 2).map(([, text]) => text)).toEqual(['è/"x"', 'one\r\ntwo']);
  const file = form[2]?.[1] as File;
  expect(file.type).toBe('image/png');
  expect(new Uint8Array(await file.arrayBuffer())).toEqual(bytes);
});

test('any status is an answer, its header names in lower case', async () => {
  server.mockResolvedValueOnce(new Response('{}', { status: 422, headers: { 'X-Tarvelino-Autologin-Code': 'abc' } }));
  expect(await http.send({ method: 'GET', url: 'https://api.example/' })).toMatchObject({
    status: 422,
    headers: { 'x-tarvelino-autologin-code': 'abc' },
    body: '{}',
  });
});
