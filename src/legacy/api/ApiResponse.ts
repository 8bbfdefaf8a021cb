/** What every call of the older client gives, also when it fails. Test `ok` first: the rest may be absent then. */
export type ApiResponse<Payload = unknown> = {
  /** True for every status up to 299. */
  ok: boolean;
  /** 500 when the call did not complete. */
  status?: number;
  /** Names in lower case. */
  headers?: Readonly<Record<string, string>>;
  payload?: Payload;
  /** What stopped a call that did not complete. */
  error?: unknown;
};
