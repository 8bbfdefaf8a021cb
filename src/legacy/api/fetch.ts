import { http } from '@/device/http';
import type { ApiResponse } from './ApiResponse';
import type { HttpMethod } from './defineRoute';

type Call = {
  /** The whole address. */
  endpoint: string;
  method: HttpMethod;
  headers?: Readonly<Record<string, string>>;
  body?: unknown;
};

const toText = (body: unknown): string => (typeof body === 'string' ? body : JSON.stringify(body));

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** One exchange with the server. Never rejects: a call that fails is an answer with the status 500 and without headers. */
export const fetch = async ({ body, endpoint, headers, method }: Call): Promise<ApiResponse> => {
  try {
    const answer = await http.send({
      body: body ? toText(body) : undefined,
      cache: 'no-store',
      credentials: 'same-origin',
      headers,
      method,
      url: endpoint,
    });
    const { status } = answer;
    return { headers: answer.headers, ok: status <= 299, payload: parse(answer.body), status };
  } catch (error) {
    return { error, ok: false, status: 500 };
  }
};
