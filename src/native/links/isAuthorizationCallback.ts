/** The address that ends a login in the browser. The login itself consumes it; it opens no screen. */
export const isAuthorizationCallback = (url: string): boolean => url.startsWith('tarvelino://authentication');
