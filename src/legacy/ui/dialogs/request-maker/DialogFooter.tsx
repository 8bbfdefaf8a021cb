/*
 * Lays out a back and a forward button below a question, with a line above them. Callers pass
 * render functions; the footer calls them with the look that suits the window, then builds the row
 * from what they return. Both results are needed before the layout, because each side's padding
 * depends on whether the other is there.
 */
import type { ReactNode } from 'react';
import { Divider } from '@/design/ui-toolkit/Divider';
import { Flex } from '@/design/ui-toolkit/Flex';
import { colors } from '@/design/ui-toolkit/tokens';
import { ButtonWrapper } from '../../buttons/ButtonWrapper';
import { useViewSize } from '../../layout/useViewSize';
import { DialogSection } from '../sections';
import { useIsMarioVariant } from './useIsMarioVariant';

type BackButton = { kind: 'tertiary' };
type ForwardButton = { kind: 'primary'; size: 'large' | 'medium'; type: 'submit' };

type Props = {
  /** Each draws the toolkit's button with these properties and its own, or nothing. */
  renderBackButton?: (props: BackButton) => ReactNode;
  renderForwardButton?: (props: ForwardButton) => ReactNode;
};

/** The buttons below a question in the second design; in the first it draws nothing. Small windows have no way back. */
export const DialogFooter = (props: Props) => useIsMarioVariant() && <Footer {...props} />;

/**
 * A component of its own, so that outside the variant neither its hook nor the callers' render
 * functions run.
 */
function Footer({ renderBackButton, renderForwardButton }: Props) {
  const { viewportIsSmallOnly } = useViewSize();
  const back = !viewportIsSmallOnly && renderBackButton?.({ kind: 'tertiary' });
  const forward = renderForwardButton?.({
    kind: 'primary',
    size: viewportIsSmallOnly ? 'large' : 'medium',
    type: 'submit',
  });
  // Without this, an empty footer would still show its line and padding, for instance on a small
  // window with only a back button.
  if (!back && !forward) return null;
  // With both buttons, 4 on the inner side of each leaves a gap of 8 between them. A lone button
  // gets no such padding, and its half may grow over the row.
  return (
    <DialogSection backgroundColor={colors.white} grow={0} shrink={0} withBottomPadding={false}>
      <Divider />
      <Flex direction="row" grow={1} pb={16} pt={viewportIsSmallOnly ? 16 : 12} px={16}>
        {back && (
          <Flex basis="50%" direction="row" grow={1} pr={forward ? 4 : 0}>
            <ButtonWrapper>{back}</ButtonWrapper>
          </Flex>
        )}
        {forward && (
          <Flex basis="50%" direction="row" grow={1} justify="flex-end" pl={back ? 4 : 0}>
            <ButtonWrapper>{forward}</ButtonWrapper>
          </Flex>
        )}
      </Flex>
    </DialogSection>
  );
}
