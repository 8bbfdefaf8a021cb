import { createThunk } from '@/legacy/model/createThunk';
import { getPath } from '@/legacy/routes/getPath';

type History = { replace(path: string): void };

/** Leads to the page that carries the logout out. */
export const logout = createThunk((history: History) => () => history.replace(getPath('AUTHENTICATION.LOGOUT')))();
