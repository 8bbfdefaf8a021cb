import { entitiesSelector } from '../entitiesSelector';
import { meSelector } from '../meSelector';
import type { RootState } from '../RootState';

/** By id. */
export const merchantsSelector = (state: RootState) => entitiesSelector(state).get('merchants');

export const merchantSelectorById = () => (state: RootState, id: string) => merchantsSelector(state).get(id);

/** The profile of the merchant who is logged in; nothing for a customer. */
export const merchantSelectorByMe = () => (state: RootState) => meSelector()(state)?.get('merchants').first();
