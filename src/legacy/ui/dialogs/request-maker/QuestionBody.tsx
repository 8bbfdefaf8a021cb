import { Flex, type FlexProps } from '@/design/ui-toolkit/Flex';
import { useIsMarioVariant } from './useIsMarioVariant';

/** The body of a question in the second design; in the first it draws nothing. */
export const QuestionBody = (props: FlexProps) =>
  useIsMarioVariant() && <Flex grow={1} pb={16} pt={8} px={16} {...props} />;
