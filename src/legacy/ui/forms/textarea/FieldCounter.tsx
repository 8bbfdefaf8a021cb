/*
 * Counts the text of a form's field straight from the store and shows the number in words, with
 * the wanted minimum beside it if there is one. It needs only the names of the form and the field,
 * so it can stand apart from the input.
 */
import type { FormName } from '../../../constants/forms';
import { getFieldValue } from '../../../forms/formSelectors';
import { FormattedPlural } from '../../../i18n/FormattedPlural';
import { useSelector } from '../../../model/storeBindings';
import { isValidField } from '../../../utils/fieldFeedback';
import { Column } from '../../layout/boxes';
import type { GridProps } from '../../layout/grid';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import { Translation } from '../../typography/Translation';
import { BodySmall } from '../../typography/texts';
import { Space } from '../Space';

/**
 * Both wordings are handed over, and `FormattedPlural` picks one by `value`.
 */
export const TranslatedCounter = DisplayNameHoC('Molecules.I18n.TranslatedCounter')(
  ({ value = 0 }: { value?: number }) => (
    <FormattedPlural
      one={<Translation id="global.forms.counter.xOfCharacters.one" values={{ value }} />}
      other={<Translation id="global.forms.counter.xOfCharacters.other" values={{ value }} />}
      value={value}
    />
  ),
);

type Props = {
  /**
   * With 'flex-end' an automatic left margin pushes the counter to the right as well; other
   * alignments set that margin to 0.
   */
  align?: GridProps['align'];
  form: FormName;
  /** The field whose text is counted. */
  inputName: string;
  /** Only shown: the field's validator has to ask for it. */
  min?: number;
};

/** How long the text of a field is, blanks at its ends aside. */
export const FieldCounter = ({ align = 'flex-end', form, inputName, min }: Props) => {
  // `isValidField` gives back the trimmed text, not a boolean: ' ab ' counts as 2. The length is
  // that of a JavaScript string, so many an emoji counts as 2.
  const length = useSelector((state) => isValidField(getFieldValue(state, form, inputName)).length);
  return (
    <Column align={align} grow={0} shrink={0} style={{ marginLeft: align === 'flex-end' ? 'auto' : 0, paddingTop: 8 }}>
      <BodySmall secondary>
        <TranslatedCounter value={length} />
        {!!min && (
          <>
            <Space />
            <Translation id="global.generic.textarea.minimum" values={{ min }} />
          </>
        )}
      </BodySmall>
    </Column>
  );
};
