/*
 * Draws a password with its label, error, suggestion and a row for the switch and the link. The
 * switch and the input are not wired to each other by props: the switch is a form field of its
 * own, `SHOW_PASSWORD`, and each `Password` reads that value from the store under its own `form`.
 * A password is revealed only if the value is true and the field draws the switch itself, so a
 * second password in the same form stays hidden.
 */
import type { ComponentProps, ReactNode } from 'react';
import { fields } from '../../../constants/fields';
import { inputTypes } from '../../../constants/inputTypes';
import { getFieldValue } from '../../../forms/formSelectors';
import { useSelector } from '../../../model/storeBindings';
import { getPath } from '../../../routes/getPath';
import { validatePassword } from '../../../utils/validators';
import { Column, Row } from '../../layout/boxes';
import { NavLink } from '../../links/NavLink';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import type { TextValues } from '../../typography/TranslationHoC';
import { TranslatedBodySmall } from '../../typography/translatedTexts';
import { FieldError } from '../input/FieldError';
import { FieldLabel } from '../input/FieldLabel';
import { FieldSuggestion } from '../input/FieldSuggestion';
import { Input } from '../input/Input';
import { Switch } from '../options/Checkbox';

/** Shows the passwords of the form around it, as far as they can be shown. */
export const ShowPasswordSwitch = () => (
  <Switch name={fields.SHOW_PASSWORD}>
    <TranslatedBodySmall translationId="global.forms.showPassword" />
  </Switch>
);

export const ForgotPassword = () => (
  <NavLink to={getPath('AUTHENTICATION.FORGOT_PASSWORD')}>
    <TranslatedBodySmall accent bold link translationId="global.generic.resetPassword" />
  </NavLink>
);

/**
 * `type` and `revealed` are not offered, as the component sets them itself. The props it does not
 * take out by name go straight to the input.
 */
type Props = Pick<
  ComponentProps<typeof Input>,
  | 'autoComplete'
  | 'autoSubmit'
  | 'form'
  | 'innerRef'
  | 'name'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'placeholderId'
  | 'returnKeyType'
  | 'validate'
> & {
  /** Wins over `labelId`. */
  label?: string;
  /**
   * Falls back to the general password label, and is handed on even if `label` is set.
   */
  labelId?: string;
  /** Draws a link to the page for those who have forgotten theirs. */
  showForgotPassword?: boolean;
  /** Draws the switch that shows this password. */
  showPasswordCheckbox?: boolean;
  /**
   * Handed to `FieldSuggestion` together with the translated one, below the error.
   */
  suggestion?: ReactNode;
  suggestionId?: string;
  suggestionValues?: TextValues;
};

/** A password with its label and messages. */
export const Password = DisplayNameHoC('Organisms.Form.Password')(
  ({
    label,
    labelId = 'global.forms.password.label',
    placeholderId = 'global.generic.password',
    showForgotPassword = false,
    showPasswordCheckbox = false,
    suggestion,
    suggestionId,
    suggestionValues,
    validate = validatePassword,
    ...input
  }: Props) => {
    // Read from the rest without being taken out of it, because the input needs them too through
    // the spread.
    const { form, name } = input;
    // Anything but true counts as off, so a form in which the switch was never touched, and has no
    // value yet, keeps its passwords hidden.
    const isSwitchOn = useSelector((state) => getFieldValue(state, form, fields.SHOW_PASSWORD) === true);
    // `revealed` needs both conditions: with the switch on, a field without `showPasswordCheckbox`
    // gets false and stays hidden. Both halves of the last row are drawn even when empty, which
    // keeps the link at the right end where there is no switch.
    return (
      <Column grow={0} shrink={0}>
        <FieldLabel htmlFor={name} translation={label} translationId={labelId} />
        <Input
          {...input}
          placeholderId={placeholderId}
          revealed={showPasswordCheckbox && isSwitchOn}
          type={inputTypes.PASSWORD}
          validate={validate}
        />
        <FieldError form={form} name={name} />
        <FieldSuggestion translation={suggestion} translationId={suggestionId} translationValues={suggestionValues} />
        <Row align="center" grow={0} justify="space-between">
          <Column align="flex-start" basis="50%" grow={0}>
            {showPasswordCheckbox && <ShowPasswordSwitch />}
          </Column>
          <Column align="flex-end" basis="50%" grow={0}>
            {showForgotPassword && (
              <Column grow={0} style={{ paddingVertical: 8 }}>
                <ForgotPassword />
              </Column>
            )}
          </Column>
        </Row>
      </Column>
    );
  },
);
