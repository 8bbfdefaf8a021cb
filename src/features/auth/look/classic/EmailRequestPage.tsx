/*
 * Draws the classic page that asks for an address, once for a forgotten password and once for a
 * magic link; `texts` picks the set of wordings. The form and its submit operation come in as
 * props, and Form has to offer that form to the input and the error message below it, which look
 * it up by context. Typing sets off the address check, whose progress shows on the button and
 * whose verdict shows in EmailErrorMessage.
 */
import type { ReactNode } from 'react';
import { useFormState } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { View } from '@/design/ui-toolkit/View';
import { applicationContextCodec } from '@/services/session/OAuth2State';
import { Form } from '../../forms/Form';
import type { EmailForm } from '../../forms/useEmailForm';
import { useEmailValidation } from '../../forms/useEmailValidation';
import { useAuthQueryParam } from '../../navigation/useAuthQueryParam';
import { paths } from '../../paths';
import { Translation, useTranslation } from '../../providers/translations';
import { BodyText, FormLabel, HeadingText, NonBreakingSpace } from '../AuthText';
import { ClassicPageLayout } from './ClassicPageLayout';
import { ComponentWithRouterOnPress } from './ComponentWithRouterOnPress';
import { EmailErrorMessage } from './EmailErrorMessage';
import { FormTextInput } from './FormTextInput';
import { SpinnerButton } from './SpinnerButton';

type Props = EmailForm & {
  /** Stands across the top. */
  banner?: ReactNode;
  /** The way back to the login page leaves this one out of the history. */
  leavesForGood?: boolean;
  /** What the ids of the page's texts begin with. */
  texts: 'forgotPassword' | 'magicLink';
};

/** Asks where to send an e-mail. */
export const EmailRequestPage = ({ banner, form, leavesForGood, submit, texts }: Props) => {
  // `validate` runs as a rule of the field, while `loading` turns the button into a spinner that
  // can't be pressed until the check is over.
  const { loading, validate } = useEmailValidation();
  // This component stands above Form, where no form context exists yet, so the control is handed
  // over explicitly. Both flags decide whether the button is blocked: an untouched form that
  // failed as required isn't dirty, so its button stays usable.
  const { errors, isDirty } = useFormState({ control: form.control });
  // Inside the native app the line that leads back to the login page is left out.
  const isAppsOwn = useAuthQueryParam('application_context', applicationContextCodec) === 'native';
  // One text serves twice: as the visible label and as the name a screen reader gives the input.
  const label = useTranslation({ id: `${texts}.input.label` });
  return (
    <Form form={form}>
      <ClassicPageLayout banner={banner}>
        <HeadingText role="heading">
          <Translation id={`${texts}.title`} />
        </HeadingText>
        <BodyText style={styles.subtitle}>
          <Translation id={`${texts}.subtitle`} />
        </BodyText>
        <FormLabel style={styles.label}>{label}</FormLabel>
        <FormTextInput
          autoComplete="email"
          label={label}
          name="email"
          placeholder={useTranslation({ id: `${texts}.input.placeholder` })}
          rules={{ required: true, validate: { asyncValidate: validate } }}
          size="large"
        />
        <EmailErrorMessage />
        <View style={styles.button}>
          <SpinnerButton disabled={isDirty && errors.email !== undefined} loading={loading} onPress={submit}>
            <FormLabel colorName="white">
              <Translation id={`${texts}.cta`} />
            </FormLabel>
          </SpinnerButton>
        </View>
        {!isAppsOwn && (
          <BodyText>
            <Translation id={`${texts}.backToLogin.question`} />
            <NonBreakingSpace />
            <ComponentWithRouterOnPress replace={leavesForGood} to={paths.login}>
              <Translation id={`${texts}.backToLogin.question.cta`} />
            </ComponentWithRouterOnPress>
          </BodyText>
        )}
      </ClassicPageLayout>
    </Form>
  );
};

const styles = StyleSheet.create({
  subtitle: { paddingTop: 8 },
  label: { paddingBottom: 8, paddingTop: 24 },
  button: { alignItems: 'flex-end', paddingVertical: 24 },
});
