/*
 * Frames the provider's card field and shows its error below. Each change the field reports
 * replaces the error in local state, which turns the border red and adds the message; a change
 * without an error undoes both.
 */
import { useState } from 'react';
import { fontFamily } from '@/design/shared/platformStyles';
import { CardField } from '@/device/card-field';
import { useFormatMessage } from '../../../i18n/useFormatMessage';
import { BorderRadius } from '../../forms/BorderRadius';
import { Column } from '../../layout/boxes';
import { colors } from '../../theme/colors';
import { radius } from '../../theme/sizes';
import { BodySmall } from '../../typography/texts';

const corners = { bottomLeft: radius, bottomRight: radius, topLeft: radius, topRight: radius };

/**
 * Kept outside the component, so the field gets the same object again when an error causes a new
 * render.
 */
const look = {
  color: colors.blue900,
  errorColor: colors.red900,
  fontFamily: fontFamily('lato-regular'),
  fontSize: 16,
  placeholderColor: colors.blue600,
};

/** The payment provider's field for number, expiry and code. What is typed there never enters the form. */
export const StripeCardElement = () => {
  const formatMessage = useFormatMessage();
  // Of the reported state just the error is kept. An empty one counts as none, for the border as
  // for the message.
  const [error, setError] = useState<string>();
  return (
    <Column grow={0} shrink={0}>
      <BorderRadius {...corners} borderColor={error ? 'red900' : 'blue100'} borderSize={1}>
        <Column style={{ padding: 16 }}>
          <CardField
            label={formatMessage({ id: 'global.forms.creditCard.details' })}
            look={look}
            onChange={(state) => setError(state.error)}
          />
        </Column>
      </BorderRadius>
      {error && (
        <Column aria-live="polite" grow={0} style={{ paddingTop: 8 }}>
          <BodySmall alert>{error}</BodySmall>
        </Column>
      )}
    </Column>
  );
};
