import { i18nSelector } from '../../api/configSelectors';
import { useSelector } from '../../model/storeBindings';
import { toLocaleString } from '../../utils/money';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

type Props = {
  negative?: boolean;
  /** In cents. */
  value: number;
};

const selectI18n = i18nSelector();

/** An amount of money, to be placed inside a text. */
export const TranslatedCurrency = DisplayNameHoC('Molecules.I18n.TranslatedCurrency')(
  ({ negative = false, value }: Props) => {
    const i18n = useSelector(selectI18n);
    return i18n && `${negative ? '-' : ''}${toLocaleString(value, i18n)}`;
  },
);
