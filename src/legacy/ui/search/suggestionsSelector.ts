import { List } from 'immutable';
import type { SuggestionModel } from '../../model/entities/suggestions/SuggestionModel';
import { entitiesSelector } from '../../model/entitiesSelector';
import type { RootState } from '../../model/RootState';
import { type Strategy, strategyTypes } from '../../model/selectors/strategyTypes';

const none = List<SuggestionModel>();

/** `BY_DOMAIN` gives the latest answer to the searches of a route, by the route's name. */
export const suggestionsSelector =
  () =>
  (state: RootState, strategy: Strategy, routeName: string): List<SuggestionModel> =>
    (strategy === strategyTypes.BY_DOMAIN && entitiesSelector(state).get('suggestions').get(routeName)) || none;
