import { defineRoute } from '../api/defineRoute';

/** The API's route for activities: what a user did, told to the marketplace itself. */
export const DOMAIN = 'events';

export const actions = { EMIT: 'EMIT' } as const;

export const routes = {
  [actions.EMIT]: defineRoute('POST', 'activities'),
};
