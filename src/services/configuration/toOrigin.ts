/** The origin of a host setting, which may carry its own scheme: a local server answers without encryption. */
export const toOrigin = (host: string): string =>
  (/^[a-z][a-z\d+.-]*:\/\//i.test(host) ? host : `https://${host}`).replace(/\/+$/, '');
