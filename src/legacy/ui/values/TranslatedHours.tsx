import { FormattedMessage } from '../../i18n/FormattedMessage';
import { FormattedPlural } from '../../i18n/FormattedPlural';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

type Props = {
  hours: number | string;
  /** Leaves the number out. */
  onlyText?: boolean;
};

/** As in "3 ore", in the style of the text around it. */
export const TranslatedHours = DisplayNameHoC('Molecules.I18n.TranslatedHours')(
  ({ hours, onlyText = false }: Props) => {
    const message = (id: string) => <FormattedMessage id={`global.generic.date.${id}`} values={{ hours }} />;
    return (
      <FormattedPlural
        one={message(onlyText ? 'hour' : 'formattedHour')}
        other={message(onlyText ? 'hours' : 'formattedHours')}
        value={hours}
        zero={message('hourLower')}
      />
    );
  },
);
