import { Column } from '../../layout/boxes';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import { TranslatedBodySmall } from '../../typography/translatedTexts';
import { type FormFieldMeta, FormFieldMetaHoC } from '../wiring/FormFieldMetaHoC';

const Message = ({ error, hasError }: FormFieldMeta) =>
  hasError && (
    <Column aria-live="polite" grow={0} style={{ paddingTop: 8 }}>
      <TranslatedBodySmall alert {...error} />
    </Column>
  );

/** What is wrong with a field. Given the field's options, it appears when the field itself turns red. */
export const FieldError = DisplayNameHoC('FieldError')(FormFieldMetaHoC(Message));
