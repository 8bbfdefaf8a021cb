import type { ReactNode } from 'react';
import { Flex, type FlexProps } from './Flex';
import { MaxWidth } from './MaxWidth';
import { useIsInSheetFrame } from './sheetFrame';
import type { Skinned } from './skin';
import { Text } from './Text';

/** The widest that a screen's content gets. */
const contentWidth = 720;

/** The body of a screen: a centred column that keeps clear of the sides where it is no wider than its surroundings. */
export function ScreenContainer<ColorName extends string>(props: FlexProps<ColorName> & Skinned<ColorName>) {
  return <MaxWidth px={24} lgPx={useIsInSheetFrame() ? undefined : 0} {...props} maxWidth={contentWidth} />;
}

/** For content that goes to the very edges, such as rows to press. */
export function ScreenContainerWithoutPadding<ColorName extends string>(
  props: FlexProps<ColorName> & Skinned<ColorName>,
) {
  return <MaxWidth {...props} maxWidth={contentWidth} />;
}

export type ScreenHeaderProps = { containsActionBar?: boolean; children?: ReactNode };

/** The top of a screen. */
export function ScreenHeader<ColorName extends string>({
  containsActionBar = false,
  ...props
}: ScreenHeaderProps & Skinned<ColorName>) {
  return <Flex {...props} pt={containsActionBar ? 4 : 0} style={{ width: '100%' }} />;
}

export type ScreenTitleProps = { withoutActionBar?: boolean; children: ReactNode };

export function ScreenTitle<ColorName extends string>({
  skin,
  withoutActionBar = false,
  children,
}: ScreenTitleProps & Skinned<ColorName>) {
  return (
    <ScreenContainer skin={skin} pt={withoutActionBar ? 56 : 8} pb={24}>
      <Text skin={skin} kind="headingS" role="heading">
        {children}
      </Text>
    </ScreenContainer>
  );
}
