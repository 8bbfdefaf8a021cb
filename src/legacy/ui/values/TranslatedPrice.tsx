import { currencySelector } from '../../api/configSelectors';
import { FormattedMessage } from '../../i18n/FormattedMessage';
import { useSelector } from '../../model/storeBindings';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { TranslatedHours } from './TranslatedHours';

type Props = {
  /** Which name of the currency the text takes. */
  currencyFormat: 'code' | 'name' | 'symbol';
  hours?: number;
  id?: string;
  maximum?: number | null;
  minimum?: number | null;
  price?: number;
};

const selectCurrency = currencySelector();

/** A text about a price, in the style of the text around it. Its amounts are whole ones, not cents. */
export const TranslatedPrice = DisplayNameHoC('Molecules.I18n.TranslatedPrice')(
  ({ currencyFormat, hours = 0, id = '', maximum, minimum, price = 0 }: Props) => {
    const currency = useSelector((state) => selectCurrency(state)?.get(currencyFormat));
    return (
      <FormattedMessage
        id={id}
        values={{ currency, hours: <TranslatedHours hours={hours} />, maximum, minimum, price }}
      />
    );
  },
);
