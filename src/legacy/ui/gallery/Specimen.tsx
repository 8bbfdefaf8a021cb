/*
 * Sets a group of examples under a small caption, on a background looked up by colour name, either
 * as a wrapping row or as a column that stretches them.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Column, Row } from '../layout/boxes';
import { type ColorName, colors } from '../theme/colors';
import { Caption } from '../typography/texts';

type Props = PropsWithChildren<{ background?: ColorName; column?: boolean; title: string }>;

/** Some forms of a component under its name. */
export const Specimen = ({ background = 'transparent', children, column = false, title }: Props) => {
  // Alignment and wrapping below follow the same flag. The capital letter matters, as JSX takes a
  // lower-case tag for a built-in element.
  const Box = column ? Column : Row;
  return (
    <Column grow={0} shrink={0} style={styles.specimen}>
      <Caption secondary>{title}</Caption>
      <Box
        align={column ? 'stretch' : 'center'}
        flexWrap={column ? 'nowrap' : 'wrap'}
        grow={0}
        shrink={0}
        style={[styles.content, { backgroundColor: colors[background] }]}
      >
        {children}
      </Box>
    </Column>
  );
};

const styles = StyleSheet.create({ content: { gap: 12, padding: 8 }, specimen: { paddingBottom: 16 } });
