/*
 * Draws small labels for a card that is expired, primary or both, expired first. When neither flag
 * is set the row itself is left out, so its 4 pixels of top padding leave no gap under the card's
 * texts.
 */
import type { PropsWithChildren } from 'react';
import type { Card } from '../../api/resources/cards';
import { Badge } from '../badge/Badge';
import { Row } from '../layout/boxes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { TranslatedCaptionSmall } from '../typography/translatedTexts';

/**
 * The margin parts two badges that stand side by side. `style` comes after the spread props, so a
 * style passed in would be replaced.
 */
const BadgeWrapper = DisplayNameHoC('Molecules.CreditCards.Badges.Wrapper')((props: PropsWithChildren) => (
  <Row {...props} grow={0} shrink={0} style={{ marginRight: 4 }} />
));

export const ExpiredBadge = () => (
  <BadgeWrapper>
    <Badge dimension="SMALL" type="ALERT">
      <TranslatedCaptionSmall translationId="global.generic.expired" />
    </Badge>
  </BadgeWrapper>
);

export const PrimaryBadge = () => (
  <BadgeWrapper>
    <Badge dimension="SMALL" type="INFO">
      <TranslatedCaptionSmall translationId="global.generic.primary" />
    </Badge>
  </BadgeWrapper>
);

/** What there is to know about a card, if anything. */
export const CreditCardBadges = DisplayNameHoC('Molecules.CreditCards.Badges')(
  ({ card }: { card: Card }) =>
    (card.get('expired') || card.get('primary')) && (
      <Row flexWrap="wrap" grow={0} shrink={0} style={{ paddingTop: 4 }}>
        {card.get('expired') && <ExpiredBadge />}
        {card.get('primary') && <PrimaryBadge />}
      </Row>
    ),
);
