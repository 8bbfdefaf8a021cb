/*
 * Builds the one-line texts that describe a card, such as `Visa **** **** **** 4242` and `Anna
 * Neri - 09/31`, from the fields of its record.
 */
import type { Card } from '../../api/resources/cards';
import { getExpiringDate } from '../../model/selectors/cards';
import { format, formats } from '../../utils/date';

export const getCardBrandAndDigits = (card: Card): string =>
  `${card.get('brand')} **** **** **** ${card.get('last4Digits')}`;

export const getFormattedExpiringDate = (card: Card): string => format(getExpiringDate(card), formats.MM_YY);

export const getCardNameAndExpireDate = (card: Card): string =>
  `${card.get('name')} - ${getFormattedExpiringDate(card)}`;
