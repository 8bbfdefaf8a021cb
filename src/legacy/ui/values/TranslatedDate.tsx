import { UnstyledText } from '@/design/ui-toolkit/UnstyledText';
import { formatDate } from '../../i18n/formatDate';
import { RelativeTime } from '../../i18n/RelativeTime';
import { TODAY } from '../../i18n/timeDistance';
import { type DateInput, getTime, moment, startOfDay } from '../../utils/date';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

type Props = Intl.DateTimeFormatOptions & {
  /** Writes how long ago the date was. */
  relative?: boolean;
  /** Writes "today" where that is true. */
  shortToday?: boolean;
  /** Seconds between two looks at the clock, for relative times in seconds or minutes. */
  updateInterval?: number;
  value: DateInput;
};

const isToday = (date: DateInput): boolean => getTime(startOfDay(date)) === getTime(startOfDay(moment()));

/** A date with the parts that its options name, in the style of the text around it. */
export const TranslatedDate = DisplayNameHoC('Molecules.I18n.TranslatedDate')(
  ({ relative = false, shortToday = false, updateInterval, value, ...options }: Props) => {
    // Each drawing reads the clock; the compiler would keep the first reading.
    'use no memo';
    if (shortToday && isToday(value)) return <UnstyledText>{TODAY}</UnstyledText>;
    if (relative) return <RelativeTime date={value} updateInterval={updateInterval} />;
    return <UnstyledText>{formatDate(value, options)}</UnstyledText>;
  },
);
