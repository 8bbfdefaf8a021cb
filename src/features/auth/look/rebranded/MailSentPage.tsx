import type { ReactNode } from 'react';
import { Flex } from '@/design/kelvora-ui/Flex';
import { Text } from '@/design/kelvora-ui/Text';
import { Translation } from '../../providers/translations';
import { AuthPageLayout } from './AuthPageLayout';
import { ReturnToLoginButton } from './ReturnToLoginButton';

type Props = {
  children?: ReactNode;
  email: string;
  /** Ids: the sentence around the address, and what to do when nothing arrives. */
  texts: { title: string; before: string; after: string; note: string };
};

/** Says where an e-mail was sent to. */
export const MailSentPage = ({ children, email, texts }: Props) => (
  <AuthPageLayout isClosable title={texts.title}>
    <Text kind="bodyMMedium">
      <Translation id={texts.before} />{' '}
      <Text kind="bodyMMedium" colorName="primaryBlue300">
        {email}
      </Text>{' '}
      <Translation id={texts.after} />
    </Text>
    <Flex pt={16} pb={32}>
      <Text colorName="grey300">
        <Translation id={texts.note} />
      </Text>
    </Flex>
    <ReturnToLoginButton />
    {children}
  </AuthPageLayout>
);
