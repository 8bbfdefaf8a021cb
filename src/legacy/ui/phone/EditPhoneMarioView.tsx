/*
 * Lays out the phone form with the parts of the request maker's dialogs: a centred heading and
 * explanation, one input and a footer with one or two buttons. Handler and progress flags come
 * from the form binding, as in the classic view. The field is built here instead of through
 * `Phone`, so the prefix is an addon of the input and not a field of its own.
 */
import { Button } from '@/design/ui-toolkit/Button';
import { Flex } from '@/design/ui-toolkit/Flex';
import { Text } from '@/design/ui-toolkit/Text';
import { colors } from '@/design/ui-toolkit/tokens';
import { fields } from '../../constants/fields';
import { returnKeyTypes } from '../../constants/inputTypes';
import { useFormatMessage } from '../../i18n/useFormatMessage';
import { validateMandatoryField } from '../../utils/validators';
import { DialogFooter } from '../dialogs/request-maker/DialogFooter';
import { QuestionBody } from '../dialogs/request-maker/QuestionBody';
import { DialogBodyScrollable } from '../dialogs/sections';
import { asyncValidatePhone } from '../forms/validation/asyncValidators';
import { validatePhone } from '../forms/validation/serverValidation';
import { AsyncValidateOnMount } from '../forms/wiring/AsyncValidateOnMount';
import type { FormBinding } from '../forms/wiring/FormHoC';
import { FormWrapper } from '../forms/wiring/FormWrapper';
import { ReduxFormTextInput } from '../forms/wiring/ReduxFormTextInput';
import { MaxWidth320px } from '../layout/MaxWidth320px';
import { Translation } from '../typography/Translation';
import type { EditPhoneLook } from './EditPhoneClassicView';
import { usePhonePrefix } from './PhonePrefix';

/** The form in the request maker's second design. Its colours are fixed. */
export const EditPhoneMarioView = ({
  asyncValidating,
  cancelButton = false,
  form,
  goBack,
  handleSubmit,
  shouldAsyncValidateOnMount = true,
  submitting,
}: EditPhoneLook & FormBinding) => {
  // Gives plain strings, which the placeholder and the joined text need; `Translation` draws an
  // element instead.
  const formatMessage = useFormatMessage();
  // The check on mount and the input get the same pair, so both work on one value in the store.
  const field = { form, name: fields.PHONE_NUMBER };
  // Set after the footer's own props on both buttons, so it wins over a `disabled` among them.
  const disabled = asyncValidating || submitting;
  // The classic view sets these messages as two paragraphs; here they are joined with a space into
  // one text.
  const lines = ['domain.phones.add.extended.first', 'domain.phones.add.extended.second'];
  // `usePhonePrefix` is a hook called amid the markup. That works because the input is drawn on
  // each render; behind a condition it would change the order of the hooks. The footer stands
  // outside the form wrapper, so the confirm button calls `handleSubmit` itself, and the `type`
  // that the footer offers is dropped on the way. Without `cancelButton` the back function returns
  // false, which React draws as nothing.
  return (
    <>
      <DialogBodyScrollable backgroundColor={colors.white} bodyPadding={0} withBottomPadding={false}>
        <QuestionBody>
          <FormWrapper onSubmit={handleSubmit}>
            <Flex align="center">
              <Text align="center" kind="headingXS">
                <Translation id="domain.phones.edit.extended" />
              </Text>
              <MaxWidth320px pt={8}>
                <Text align="center" colorName="gray300" kind="bodyS">
                  {lines.map((id) => formatMessage({ id })).join(' ')}
                </Text>
              </MaxWidth320px>
            </Flex>
            <Flex pt={24}>
              {shouldAsyncValidateOnMount && (
                <AsyncValidateOnMount
                  {...field}
                  asyncValidateAction={asyncValidatePhone}
                  validateAction={validatePhone}
                />
              )}
              <ReduxFormTextInput
                {...field}
                addonLeft={usePhonePrefix()}
                autoCapitalize="none"
                autoComplete="tel"
                autoSubmit
                placeholder={formatMessage({ id: 'global.forms.phone.placeholder' })}
                returnKeyType={returnKeyTypes.GO}
                shouldAsyncValidateInput
                showSuccessWhenValid
                type="tel"
                validate={validateMandatoryField}
              />
            </Flex>
          </FormWrapper>
        </QuestionBody>
      </DialogBodyScrollable>
      <DialogFooter
        renderBackButton={(props) =>
          cancelButton && (
            <Button {...props} disabled={disabled} onPress={goBack}>
              <Translation id="global.actions.back" />
            </Button>
          )
        }
        renderForwardButton={({ type: _, ...props }) => (
          <Button {...props} disabled={disabled} onPress={handleSubmit}>
            <Translation id="global.actions.confirm" />
          </Button>
        )}
      />
    </>
  );
};
