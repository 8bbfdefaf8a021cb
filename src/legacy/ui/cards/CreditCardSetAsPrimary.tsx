/*
 * Draws a button that dispatches the change of the primary card, waits for its result and tells
 * the outcome in a toast. The card itself isn't changed here: once the store marks it as primary,
 * the next render takes the button away.
 */
import type { Card } from '../../api/resources/cards';
import { useDispatch } from '../../model/storeBindings';
import { setCardAsPrimary } from '../../model/thunks/cards';
import { Column } from '../layout/boxes';
import { useToasts } from '../toasts/useToasts';
import { Button } from '../touchables/touchables';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { TranslatedBodySmall } from '../typography/translatedTexts';

/** Makes a card the one that is charged by default, unless it can't be or is. */
export const CreditCardSetAsPrimary = DisplayNameHoC('Molecules.CreditCard.SetAsPrimary')(
  ({ card }: { card: Card }) => {
    const dispatch = useDispatch();
    const { addAlertToast, addSuccessToast } = useToasts();
    // This has to stay below the hooks: a card can become primary between two renders, and React
    // needs the same hooks to run in both.
    if (card.get('expired') || card.get('primary')) return null;

    const change = async () => {
      const { ok } = await dispatch(setCardAsPrimary(card.get('id')));
      const addToast = ok ? addSuccessToast : addAlertToast;
      await addToast({ message: `toasts.cards.setCardAsPrimary.${ok ? 'success' : 'alert'}.generic` });
    };
    return (
      <Column align="flex-start" grow={0} shrink={0} style={{ paddingTop: 4 }}>
        <Button hitSlop={12} labelledByText onClick={change} type="button">
          <TranslatedBodySmall accent translationId="global.actions.setCardAsPrimary" />
        </Button>
      </Column>
    );
  },
);
