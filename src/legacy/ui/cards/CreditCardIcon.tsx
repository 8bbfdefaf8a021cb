/*
 * Looks up the illustration of a card brand and draws it as a square of the given size, 32 pixels
 * unless told otherwise.
 */
import {
  AmericanExpressCreditCardIllustration,
  MastercardCreditCardIllustration,
  PostePayCreditCardIllustration,
  UnknownCreditCardIllustration,
  VisaCreditCardIllustration,
} from '../../svg/creditCards';
import { allCardTypes } from '../../types/cardTypes';
import type { OneOf } from '../../types/oneOf';
import { sizesInt } from '../theme/sizes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

type Brand = OneOf<typeof allCardTypes>;

/**
 * Partial, so the type makes a lookup admit undefined. A brand added to `allCardTypes` without an
 * entry here still draws the shared mark.
 */
const marks: Partial<Record<Brand, typeof UnknownCreditCardIllustration>> = {
  [allCardTypes.AMERICAN_EXPRESS]: AmericanExpressCreditCardIllustration,
  [allCardTypes.MASTERCARD]: MastercardCreditCardIllustration,
  [allCardTypes.POSTE_PAY]: PostePayCreditCardIllustration,
  [allCardTypes.VISA]: VisaCreditCardIllustration,
};

type Props = { size?: OneOf<typeof sizesInt>; type?: Brand };

/** The mark of a brand. Those that we have no mark for share one. */
export const CreditCardIcon = DisplayNameHoC('Molecules.CreditCards.Icon')(
  ({ size = sizesInt.PX_32, type = allCardTypes.UNKNOWN }: Props) => {
    // A missing `type` has become UNKNOWN, which has no entry above, so it ends at the fallback
    // too.
    const Mark = marks[type] ?? UnknownCreditCardIllustration;
    return <Mark height={size} width={size} />;
  },
);
