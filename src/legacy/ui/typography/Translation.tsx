import type { ComponentProps } from 'react';
import { FormattedMessage } from '../../i18n/FormattedMessage';

/** A text of the table that takes the style of the text around it. */
export const Translation = ({ id, values }: ComponentProps<typeof FormattedMessage>) =>
  id ? <FormattedMessage id={id} values={values} /> : null;
