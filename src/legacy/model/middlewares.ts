import { apiMiddleware } from '../api/apiMiddleware';
import { auth2 } from '../api/auth2';
import type { Middleware } from './Dispatch';
import { errorMiddleware } from './errorMiddleware';
import { normalizeMiddleware } from './normalizeMiddleware';
import { thunkMiddleware } from './thunkMiddleware';

/** What an action passes through on its way to the reducers, in this order. */
export const middlewares: readonly Middleware[] = [
  apiMiddleware,
  auth2,
  normalizeMiddleware,
  thunkMiddleware,
  errorMiddleware,
];
