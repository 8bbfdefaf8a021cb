/*
 * Draws a centred row of brand marks, with the user's country from the store deciding whether
 * PostePay is among them.
 */
import type { ComponentProps } from 'react';
import { countrySelector } from '../../api/configSelectors';
import { COUNTRIES } from '../../constants/countries';
import { useSelector } from '../../model/storeBindings';
import { cardTypes } from '../../types/cardTypes';
import { Column, Row } from '../layout/boxes';
import { sizesInt } from '../theme/sizes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { CreditCardIcon } from './CreditCardIcon';

/**
 * Created once for the module, so each render hands the same selector to `useSelector`.
 */
const selectCountry = countrySelector();

/** The brands that are accepted in the user's country. */
export const CreditCardsList = DisplayNameHoC('Molecules.CreditCards.List')(
  ({ size = sizesInt.PX_24 }: Pick<ComponentProps<typeof CreditCardIcon>, 'size'>) => {
    const isItaly = useSelector(selectCountry) === COUNTRIES.IT;
    const { AMERICAN_EXPRESS, MASTERCARD, POSTE_PAY, VISA } = cardTypes;
    // Italy gets Visa, American Express, PostePay and Mastercard, in this order. Elsewhere the
    // empty array spreads to nothing, which leaves three marks.
    return (
      <Row align="center" justify="center">
        {[VISA, AMERICAN_EXPRESS, ...(isItaly ? [POSTE_PAY] : []), MASTERCARD].map((type) => (
          <Column key={type} grow={0} shrink={0} style={{ paddingHorizontal: 4 }}>
            <CreditCardIcon size={size} type={type} />
          </Column>
        ))}
      </Row>
    );
  },
);
