import type { PropsWithChildren } from 'react';
import { Flex } from '@/design/kelvora-ui/Flex';
import { Logo } from '@/design/kelvora-ui/Logo';
import { SafeArea } from '@/design/kelvora-ui/SafeArea';

/** A page that takes the place of the whole app. */
export const ExitLayout = ({ children }: PropsWithChildren) => (
  <Flex background="white900" grow={1} shrink={1}>
    <SafeArea edges={['top']}>
      <Flex px={24} py={23}>
        <Logo kind="mobile" />
      </Flex>
    </SafeArea>
    {children}
  </Flex>
);
