/*
 * Removes a card or makes it the primary one, on the server and in the store. A removal reaches
 * the store only after a good response, whereas a new primary card shows at once and is taken back
 * when the server refuses.
 */
import { createThunk } from '../createThunk';
import { CARD_PRIMARY_SET, CARD_PRIMARY_SET_OPTIMISTIC, CARD_REMOVED } from '../entities/cards/cardActions';
import { changeOptimistically } from './changeOptimistically';

export const removeCard = createThunk((cardId: string) => async ({ dispatch }) => {
  const response = await dispatch({ API: { route: { domain: 'cards', name: 'DELETE', params: { cardId } } } });
  if (response.ok) await dispatch({ type: CARD_REMOVED, payload: { cardId } });
  return response;
})({ name: CARD_REMOVED });

/** Makes it the card that is charged by default. */
export const setCardAsPrimary = createThunk((cardId: string) => async (store) => {
  const response = await changeOptimistically(
    store,
    { type: CARD_PRIMARY_SET_OPTIMISTIC, payload: { cardId } },
    { API: { body: { primary: true }, route: { domain: 'cards', name: 'UPDATE', params: { cardId } } } },
  );
  // Follows the commit of the optimistic change, which already carried the card's id; this action
  // has no payload and just marks the success.
  if (response.ok) await store.dispatch({ type: CARD_PRIMARY_SET });
  return response;
})({ name: CARD_PRIMARY_SET });
