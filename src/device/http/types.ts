export type HttpFile = { bytes: Uint8Array; fileName: string; type: string };

/** A form with its text parts in order and the file last, sent as multipart/form-data. */
export type MultipartBody = {
  parts: ReadonlyArray<readonly [name: string, text: string]>;
  file: HttpFile & { name: string };
};

export type HttpRequest = {
  method: string;
  url: string;
  headers?: Readonly<Record<string, string>>;
  body?: string | MultipartBody;
  cache?: 'default' | 'no-store' | 'no-cache' | 'reload' | 'force-cache' | 'only-if-cached';
  credentials?: 'omit' | 'same-origin' | 'include';
  signal?: AbortSignal;
};

export type HttpResponse = {
  status: number;
  statusText: string;
  /** Names in lower case. */
  headers: Readonly<Record<string, string>>;
  body: string;
};

/** One call to a server. Rejects when no answer arrives or when `signal` aborts; any status is an answer. */
export type Http = { send(request: HttpRequest): Promise<HttpResponse> };
