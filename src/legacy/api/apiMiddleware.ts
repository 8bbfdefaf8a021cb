import type { Middleware } from '../model/Dispatch';

/** Stands in for the link that serves `ApiAction`s until the API client is built: it passes everything on. */
export const apiMiddleware: Middleware = () => (next) => async (action) => next(action);
