/*
 * Tells the user why the value of "email" was turned down. It follows that one field's error
 * through the form context, so it must stand inside a form, and it draws nothing while there is no
 * error.
 */
import { useFormState } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { View } from '@/design/ui-toolkit/View';
import type { EmailFields } from '../../forms/accountRequests';
import { Translation } from '../../providers/translations';
import { BodyText } from '../AuthText';

/** What is wrong with the address in the form around it. */
export const EmailErrorMessage = () => {
  const { errors } = useFormState<EmailFields>({ name: 'email' });
  if (!errors.email) return null;
  // A rule's key in `validate` becomes the error's type, so this must match the key used in
  // EmailRequestPage.
  const isRefused = errors.email.type === 'asyncValidate';
  return (
    <View aria-live="polite" style={styles.message}>
      <BodyText colorName="red900">
        <Translation id={isRefused ? 'form.error.invalidEmailAddress' : 'form.error.required'} />
      </BodyText>
    </View>
  );
};

const styles = StyleSheet.create({ message: { paddingTop: 8 } });
