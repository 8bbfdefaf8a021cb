/*
 * Lets the user choose a new password. `usePasswordForm` holds the form and the sending; the field
 * registers itself on that form and checks the pattern while the user types, and the keyboard and
 * the button both call the same `submit`. The page itself supplies what follows an outcome: the
 * toasts, and the path for an expired token.
 */
import { type UseFormReturn, useController } from 'react-hook-form';
import { Button } from '@/design/kelvora-ui/Button';
import { Flex } from '@/design/kelvora-ui/Flex';
import { HidePassword24, ShowPassword24 } from '@/design/kelvora-ui/icons';
import { Text } from '@/design/kelvora-ui/Text';
import { TextInput } from '@/design/kelvora-ui/TextInput';
import { useToggle } from '@/services/view-helpers/useToggle';
import { type PasswordFields, usePasswordForm } from '../../forms/usePasswordForm';
import { AuthPageLayout } from '../../look/rebranded/AuthPageLayout';
import { useContextualPath } from '../../navigation/useContextualPath';
import { paths } from '../../paths';
import { Translation, useTranslation } from '../../providers/translations';
import { useKelvoraToast } from '../../toasts/useKelvoraToast';

/** Three characters or more, none of them a blank. */
const pattern = /^[^ ]{3,}$/;

/**
 * `useController` binds the input to the `password` entry of the form it gets, so the value lives
 * in the form and not here. Whether the password is readable is kept locally, and it starts
 * hidden.
 */
const PasswordField = ({ form, submit }: { form: UseFormReturn<PasswordFields>; submit: () => void }) => {
  const { toggle, toggled: isShown } = useToggle(false);
  const { field } = useController({ control: form.control, name: 'password', rules: { required: true, pattern } });
  // An empty field shows neither an error nor the icon, though the `required` rule still rejects
  // it. With `ab` the error appears, with `abc` it goes, and `ab c` brings it back.
  const isFilled = field.value !== '';
  return (
    <TextInput
      ref={field.ref}
      name="password"
      type={isShown ? 'text' : 'password'}
      autoComplete="newPassword"
      autoCapitalize="none"
      label={useTranslation({ id: 'resetPassword.input.password.label' })}
      placeholder={useTranslation({ id: 'resetPassword.input.password.placeholder.betaSLoginRebranding' })}
      errorMessage={useTranslation({ id: 'resetPassword.input.password.errors.pattern' })}
      invalid={isFilled && !pattern.test(field.value)}
      value={field.value}
      onChange={field.onChange}
      onSubmitEditing={submit}
      {...(isFilled && {
        IconRight: isShown ? HidePassword24 : ShowPassword24,
        interactiveIconRightFill: 'grey900',
        onIconRightPress: toggle,
      })}
    />
  );
};

export const ResetPasswordComponent = () => {
  const toPath = useContextualPath();
  // The toast hooks run here on each render, and what they return is called later, on the outcome.
  // Hooks can't be called inside the callbacks themselves.
  const { form, frame, isSubmitting, submit } = usePasswordForm({
    expiredPath: toPath(paths.forgotPassword),
    onExpired: useKelvoraToast({ id: 'resetPassword.toast.alert.tokenExpired', type: 'error' }),
    onFailed: useKelvoraToast({ id: 'resetPassword.toast.alert', type: 'error' }),
    onSaved: useKelvoraToast({ id: 'resetPassword.toast.success.betaSLoginRebranding', type: 'success' }),
  });
  return (
    <>
      {frame}
      <AuthPageLayout title="resetPassword.screen.title">
        <PasswordField form={form} submit={submit} />
        <Flex pt={8} pb={32}>
          <Text kind="bodyS" colorName="grey300">
            <Translation id="resetPassword.input.password.requirement" />
          </Text>
        </Flex>
        <Button kind="primary" shape="squared" loading={isSubmitting} onPress={submit}>
          <Translation id="resetPassword.cta.label" />
        </Button>
      </AuthPageLayout>
    </>
  );
};
