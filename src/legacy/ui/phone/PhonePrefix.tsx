import { countrySelector } from '../../api/configSelectors';
import { PHONES_PREFIXES } from '../../constants/countries';
import { fields } from '../../constants/fields';
import type { FormName } from '../../constants/forms';
import { inputTypes, returnKeyTypes } from '../../constants/inputTypes';
import { useSelector } from '../../model/storeBindings';
import { Input } from '../forms/input/Input';
import { Column } from '../layout/boxes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

const selectCountry = countrySelector();

/** What is dialled before the numbers of the user's country; nothing where we don't know it. */
export const usePhonePrefix = (): string | undefined => {
  const country = useSelector(selectCountry);
  return country && PHONES_PREFIXES[country];
};

/** Stands before a number that is typed without its prefix. */
export const PhonePrefix = DisplayNameHoC('PhonePrefix')(({ form }: { form: FormName }) => (
  <Column grow={0} shrink={0} style={{ width: 80 }}>
    <Input
      form={form}
      inputAlignment="center"
      name={fields.PREFIX}
      placeholder={usePhonePrefix()}
      readOnly
      returnKeyType={returnKeyTypes.NEXT}
      type={inputTypes.TEXT}
    />
  </Column>
));
