/*
 * Draws the rebranded page that asks for an address. Only the field sits inside Form; the button
 * outside it calls `submit` from the props, so it needs no form context. EmailField runs its own
 * check, and `isSubmitting` alone makes the button busy.
 */
import type { ReactNode } from 'react';
import { Button } from '@/design/kelvora-ui/Button';
import { Flex } from '@/design/kelvora-ui/Flex';
import { Text } from '@/design/kelvora-ui/Text';
import { Form } from '../../forms/Form';
import type { EmailForm } from '../../forms/useEmailForm';
import { Translation } from '../../providers/translations';
import { AuthPageLayout } from './AuthPageLayout';
import { EmailField } from './EmailField';

type Props = EmailForm & {
  /**
   * Stands below the button, as the last thing on the page.
   */
  children?: ReactNode;
  /** Ids. */
  texts: { title: string; subtitle: string; placeholder: string; submit: string };
};

/** Asks where to send an e-mail. */
export const EmailRequestPage = ({ children, form, isSubmitting, submit, texts }: Props) => (
  <AuthPageLayout isClosable title={texts.title}>
    <Text colorName="grey300">
      <Translation id={texts.subtitle} />
    </Text>
    <Flex pt={24} pb={32}>
      <Form form={form}>
        <EmailField placeholder={texts.placeholder} />
      </Form>
    </Flex>
    <Button kind="primary" shape="squared" loading={isSubmitting} onPress={submit}>
      <Translation id={texts.submit} />
    </Button>
    {children}
  </AuthPageLayout>
);
