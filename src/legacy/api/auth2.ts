import type { Middleware } from '../model/Dispatch';

/** Stands in for the link that serves token requests until the API client is built: it passes everything on. */
export const auth2: Middleware = () => (next) => async (action) => next(action);
