/*
 * Draws a small grey title and, below it, its children with gaps of 12. By default they run in a
 * row that wraps and is centred across; with column set they stack and stretch.
 */
import type { PropsWithChildren } from 'react';
import { Flex } from '../kelvora-ui/Flex';
import { Text } from '../kelvora-ui/Text';

type Props = PropsWithChildren<{ title: string; column?: boolean }>;

/** Some forms of a component under its name. */
export function Specimen({ title, column = false, children }: Props) {
  return (
    <Flex pb={24}>
      <Text kind="bodyXS" colorName="grey300">
        {title}
      </Text>
      <Flex
        direction={column ? 'column' : 'row'}
        wrap={column ? 'nowrap' : 'wrap'}
        align={column ? 'stretch' : 'center'}
        pt={8}
        style={{ gap: 12 }}
      >
        {children}
      </Flex>
    </Flex>
  );
}
