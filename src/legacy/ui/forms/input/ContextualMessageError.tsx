/*
 * Sets a warning icon and a message side by side. The container aligns them at the top, so that
 * the icon stays by the first line when the text wraps, and the icon's column does not shrink, so
 * that a long text can't squeeze it.
 */
import type { ReactNode } from 'react';
import { ExclamationMarkTriangleFilledIcon } from '../../../svg/icons';
import type { OneOf } from '../../../types/oneOf';
import { Column, Row } from '../../layout/boxes';
import { colors } from '../../theme/colors';
import type { sizesInt } from '../../theme/sizes';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';

type Props = { children: ReactNode };

export const ContextualMessageContainer = DisplayNameHoC('ContextualMessageContainer')(({ children }: Props) => (
  <Column>
    <Row align="flex-start" grow={0}>
      {children}
    </Row>
  </Column>
));

/**
 * The margin is the whole gap between text and icon, as neither the container nor the icon's
 * column adds one.
 */
export const ContextualMessageText = ({ children }: Props) => <Column style={{ marginLeft: 4 }}>{children}</Column>;

/** An error within a screen, behind a warning triangle. */
export const ContextualMessageError = DisplayNameHoC('ContextualMessageError')(
  ({ children, size = 16 }: Props & { size?: OneOf<typeof sizesInt> }) => (
    <ContextualMessageContainer>
      <Column grow={0} shrink={0} style={{ paddingTop: 2 }}>
        <ExclamationMarkTriangleFilledIcon fill={colors.red900} size={size} />
      </Column>
      <ContextualMessageText>{children}</ContextualMessageText>
    </ContextualMessageContainer>
  ),
);
