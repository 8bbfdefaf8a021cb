import { List } from 'immutable';
import type { ApiRoute } from '../../api/ApiAction';
import { apiBaseUrlSelector } from '../../api/configSelectors';
import { headers } from '../../api/headers';
import { pageSizes } from '../../constants/timing';
import { createThunk } from '../../model/createThunk';
import type { SuggestionModel } from '../../model/entities/suggestions/SuggestionModel';
import { SUGGESTIONS_GOT } from '../../model/entities/suggestions/suggestionActions';

/** What a screen gets; further fields depend on the route. */
export type Suggestion = ReturnType<SuggestionModel['toJS']>;

/** A route that finds suggestions for a text. */
export type Search = {
  routeDomain: ApiRoute['domain'];
  /** The suggestions are stored under this name, too. */
  routeName: ApiRoute['name'];
  /** Without it, the text and the number of suggestions are sent. */
  mapInput?: (text: string) => Readonly<Record<string, unknown>>;
  /** Makes suggestions of the route's payload, where it doesn't consist of them. */
  mapOutput?: (payload: never) => List<unknown>;
};

const getDefaultQuery: Search['mapInput'] = (q) => ({ q, 'page[limit]': pageSizes.SUGGESTIONS });

let requestCount = 0;
/** For each route, which request the stored suggestions answer. */
const answered = new Map<string, number>();

/** Gives the suggestions for a text and stores them, unless a later request was answered sooner. A failure gives none. */
export const getSuggestions = createThunk(
  ({ mapInput = getDefaultQuery, mapOutput, routeDomain, routeName, text = '' }: Search & { text?: string }) =>
    async ({ dispatch, getState }) => {
      const request = ++requestCount;
      const route = { domain: routeDomain, name: routeName, query: mapInput(text) } as ApiRoute;
      const Referer = apiBaseUrlSelector()(getState());
      const { ok, payload } = await dispatch({ API: { auth: false, headers: { [headers.REFERER]: Referer }, route } });
      const found = ok && mapOutput ? mapOutput(payload as never) : payload;
      const suggestions = ok ? (found as List<SuggestionModel>) : List<SuggestionModel>();
      if (request > (answered.get(routeName) ?? 0)) {
        answered.set(routeName, request);
        dispatch({ type: SUGGESTIONS_GOT, payload: { data: suggestions, domain: routeName } });
      }
      return suggestions;
    },
)({ name: SUGGESTIONS_GOT });
