/*
 * Lets the user choose a new password, with the e-mail address shown above it for reading.
 * usePasswordForm supplies the form, its submission and the busy state, and gets a toast for each
 * outcome. The password field reads its errors from the form around it, while the button reads
 * them from the same form through its control. While the feature flag is on, an empty SheetStub is
 * shown instead.
 */
import { useFormState } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { Switch } from '@/design/ui-toolkit/Switch';
import { View } from '@/design/ui-toolkit/View';
import { t } from '@/services/codecs/t';
import { useToggle } from '@/services/view-helpers/useToggle';
import { Form } from '../../forms/Form';
import { usePasswordForm } from '../../forms/usePasswordForm';
import { BodyText, FormLabel, HeadingText } from '../../look/AuthText';
import { ClassicPageLayout } from '../../look/classic/ClassicPageLayout';
import { FormTextInput } from '../../look/classic/FormTextInput';
import { SheetStub } from '../../look/classic/SheetStub';
import { SpinnerButton } from '../../look/classic/SpinnerButton';
import { useAuthQueryParam } from '../../navigation/useAuthQueryParam';
import { passwordRegex } from '../../passwordRegex';
import { paths } from '../../paths';
import { useAuthFeatureFlag } from '../../providers/experiments';
import { Translation, useTranslation } from '../../providers/translations';
import { useToolkitToast } from '../../toasts/useToolkitToast';

/**
 * The address is taken from the email query parameter and the field is disabled, so the user can
 * check it but not edit it.
 */
const ReadOnlyEmail = () => {
  const label = useTranslation({ id: 'resetPassword.input.email.label' });
  return (
    <>
      <FormLabel style={styles.label}>{label}</FormLabel>
      <FormTextInput
        defaultValue={useAuthQueryParam('email', t.string)}
        disabled
        label={label}
        name="email"
        placeholder={useTranslation({ id: 'resetPassword.input.email.placeholder' })}
        size="large"
      />
    </>
  );
};

/**
 * An empty password and one that doesn't match passwordRegex show the same message, because the
 * code below asks whether there is an error and not which rule failed.
 */
const NewPassword = ({ disabled }: { disabled: boolean }) => {
  // The switch and the text beside it flip this one state, and the field's type follows it. It
  // starts as hidden.
  const { toggle, toggled: isShown } = useToggle(false);
  // Without a control argument this reads the surrounding form context, so the component has to be
  // rendered inside Form.
  const { errors } = useFormState();
  const label = useTranslation({ id: 'resetPassword.input.password.label' });
  // These words are both the switch's label and the visible text. The text is hidden from screen
  // readers, or they would read the same words twice.
  const showPassword = useTranslation({ id: 'resetPassword.input.showPassword.label' });
  return (
    <>
      <FormLabel style={styles.label}>{label}</FormLabel>
      <FormTextInput
        disabled={disabled}
        label={label}
        name="password"
        placeholder={useTranslation({ id: 'resetPassword.input.password.placeholder' })}
        rules={{ required: true, pattern: passwordRegex }}
        size="large"
        type={isShown ? 'text' : 'password'}
      />
      {errors.password && (
        <BodyText aria-live="polite" colorName="red900" style={styles.note}>
          <Translation id="resetPassword.input.password.errors.pattern" />
        </BodyText>
      )}
      <BodyText colorName="blue600" style={styles.note}>
        <Translation id="resetPassword.input.password.hint" />
      </BodyText>
      <View style={styles.option}>
        <Switch aria-label={showPassword} onValueChange={toggle} value={isShown} />
        <BodyText aria-hidden onPress={toggle} style={styles.optionText}>
          {showPassword}
        </BodyText>
      </View>
    </>
  );
};

const ResetPasswordForm = () => {
  // An expired token has its own toast and path, which is the page for requesting another e-mail,
  // since a different password wouldn't make the token valid again.
  const { form, frame, isSubmitting, submit } = usePasswordForm({
    expiredPath: paths.forgotPassword,
    onExpired: useToolkitToast({ id: 'resetPassword.toast.alert.tokenExpired', type: 'alert' }),
    onFailed: useToolkitToast({ id: 'resetPassword.toast.alert', type: 'alert' }),
    onSaved: useToolkitToast({ id: 'resetPassword.toast.success', type: 'success' }),
  });
  // The control is passed because this component renders Form and so stands outside its context.
  // The button is disabled when the form is dirty and the password has an error. Pressing it on an
  // untouched form sets the error while isDirty stays false, so the button remains usable.
  const { errors, isDirty } = useFormState({ control: form.control });
  return (
    <Form form={form}>
      {frame}
      <ClassicPageLayout>
        <HeadingText role="heading">
          <Translation id="resetPassword.title" />
        </HeadingText>
        <BodyText colorName="blue600" style={styles.note}>
          <Translation id="resetPassword.subtitle" />
        </BodyText>
        <ReadOnlyEmail />
        <NewPassword disabled={isSubmitting} />
        <View style={styles.button}>
          <SpinnerButton disabled={isDirty && errors.password !== undefined} loading={isSubmitting} onPress={submit}>
            <FormLabel colorName="white">
              <Translation id="resetPassword.cta" />
            </FormLabel>
          </SpinnerButton>
        </View>
      </ClassicPageLayout>
    </Form>
  );
};

/**
 * The choice is made between two components, so that none of the form's hooks run while the flag
 * is on.
 */
export const ResetPasswordComponent = () =>
  useAuthFeatureFlag('marketplace-rebranding-auth-pages') ? <SheetStub /> : <ResetPasswordForm />;

const styles = StyleSheet.create({
  note: { paddingTop: 8 },
  label: { paddingBottom: 8, paddingTop: 24 },
  option: { alignItems: 'center', flexDirection: 'row', paddingTop: 16 },
  optionText: { flexGrow: 1, flexShrink: 1, paddingLeft: 8 },
  button: { alignItems: 'flex-end', paddingTop: 24 },
});
