import type { ReactNode } from 'react';
import { useLink } from '@/services/router/useLink';
import { BodyText } from '../AuthText';

type Props = { children: ReactNode; replace?: boolean; to: string };

/** A text within a sentence that leads to another page. */
export const ComponentWithRouterOnPress = ({ children, replace, to }: Props) => (
  <BodyText role="link" colorName="lightBlue900" {...useLink({ replace, to })}>
    {children}
  </BodyText>
);
