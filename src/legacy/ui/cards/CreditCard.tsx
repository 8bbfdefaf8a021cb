/*
 * Shows a stored card next to its brand's icon, either as one line or in full with name, expiry
 * date, badges and the action that makes it the primary card. The texts come from the helpers in
 * `cardTexts`, and the same brand and digits head both forms. An expired card gets a disabled row
 * in either form.
 */
import type { Card } from '../../api/resources/cards';
import { Column, Row } from '../layout/boxes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { Body, Lead } from '../typography/texts';
import { CreditCardBadges } from './CreditCardBadges';
import { CreditCardIcon } from './CreditCardIcon';
import { CreditCardSetAsPrimary } from './CreditCardSetAsPrimary';
import { getCardBrandAndDigits, getCardNameAndExpireDate } from './cardTexts';

type Props = {
  card: Card;
  /**
   * Matters for the full form alone: with `small` the action isn't drawn in any case.
   */
  hideSetAsPrimaryAction?: boolean;
  /** One line: the brand and the last digits. */
  small?: boolean;
};

/** A stored card. */
export const CreditCard = DisplayNameHoC('Molecules.CreditCards.CreditCard')(
  ({ card, hideSetAsPrimaryAction = false, small = false }: Props) => (
    <Row disabled={card.get('expired')}>
      <Column grow={0} shrink={0} style={{ paddingRight: small ? 8 : 16 }}>
        <CreditCardIcon type={card.get('brand')} />
      </Column>
      {small ? (
        <Column justify="center">
          <Body>{getCardBrandAndDigits(card)}</Body>
        </Column>
      ) : (
        <Column>
          <Lead>{getCardBrandAndDigits(card)}</Lead>
          <Body>{getCardNameAndExpireDate(card)}</Body>
          <CreditCardBadges card={card} />
          {!hideSetAsPrimaryAction && <CreditCardSetAsPrimary card={card} />}
        </Column>
      )}
    </Row>
  ),
);
