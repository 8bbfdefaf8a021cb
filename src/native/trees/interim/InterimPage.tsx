/*
 * Lays out what the interim screens share: a logo that stays in place, and below it a scrolling
 * body with a heading, some text and one button. Callers give the texts and the action; its label
 * becomes the button's content and the rest goes to the button as props.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button, type ButtonKind } from '@/design/kelvora-ui/Button';
import { Flex } from '@/design/kelvora-ui/Flex';
import { Logo } from '@/design/kelvora-ui/Logo';
import { SafeArea } from '@/design/kelvora-ui/SafeArea';
import { ScreenContainer } from '@/design/kelvora-ui/ScreenContainer';
import { ScrollView } from '@/design/kelvora-ui/ScrollView';
import { Text } from '@/design/kelvora-ui/Text';

type Props = {
  title: string;
  /**
   * Falsy entries are dropped, so a caller may write `condition && 'text'`. The rest are joined
   * into one string: `['a', false, 'b']` gives two lines. An element would lose its markup here,
   * so pass plain text.
   */
  lines: readonly ReactNode[];
  /** The one thing to do here. */
  action: { kind: ButtonKind; label: string; onPress: () => void };
};

/** Stands where a real screen will be. */
export function InterimPage({ title, lines, action: { label, ...button } }: Props) {
  return (
    <Flex background="white900" grow={1} shrink={1}>
      <SafeArea edges={['top']}>
        <Flex px={24} py={24}>
          <Logo kind="mobile" />
        </Flex>
      </SafeArea>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <ScreenContainer>
          <Text align="center" kind="headingS" role="heading">
            {title}
          </Text>
          <Text align="center" colorName="grey300" kind="bodyM" style={styles.text}>
            {lines.filter(Boolean).join('\n')}
          </Text>
          <Flex align="center" pt={32}>
            <Button {...button} shape="squared" size="large">
              {label}
            </Button>
          </Flex>
        </ScreenContainer>
      </ScrollView>
    </Flex>
  );
}

/**
 * `flexGrow` stretches short content to the height of the body, which gives `justifyContent` room
 * to centre it, while longer content scrolls. The 64 below lifts the centred content by 32.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  // The middle of the window, not of the room below the logo.
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: 64 },
  text: { paddingTop: 8 },
});
