/*
 * Builds bodies, action rows and footers on `DialogSection`, which alone decides about the room
 * below on notched screens. The bodies keep the section's sizing and take the space between, while
 * actions and footer neither grow nor shrink, so a long body cannot squeeze them. The other parts
 * differ in their inner padding and in whether they scroll.
 */
import type { PropsWithChildren } from 'react';
import type { ViewStyle } from 'react-native';
import { isNotched } from '../../environment/layoutSizes';
import { ScrollLayout } from '../keyboard/ScrollLayout';
import { Column, Row } from '../layout/boxes';
import { Divider } from '../layout/Divider';
import type { GridProps } from '../layout/grid';
import { useMediaQueries } from '../layout/useMediaQueries';
import { colors } from '../theme/colors';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

/** The parts that a dialog is built of, from top to bottom. Their colours are values, not names. */

type Coloured = PropsWithChildren<{ backgroundColor?: string }>;

type SectionProps = Coloured &
  Pick<GridProps, 'align' | 'grow' | 'justify' | 'shrink'> & {
    /** Keeps the content clear of the lower edge of notched screens. One section of a dialog should, the lowest. */
    withBottomPadding?: boolean;
  };

export const DialogSection = DisplayNameHoC('DialogSafeArea')(
  ({ backgroundColor, children, justify = 'center', withBottomPadding = true, ...grid }: SectionProps) => {
    const screen = useMediaQueries();
    // On a notched screen the lowest section gets 16 and, told not to, the ones above it 0. On
    // other screens it is 0 either way.
    const paddingBottom = withBottomPadding && isNotched(screen) ? 16 : 0;
    return (
      <Column justify={justify} {...grid} style={{ backgroundColor, paddingBottom }}>
        {children}
      </Column>
    );
  },
);

type BodyProps = Coloured & {
  /** On every side. */
  bodyPadding?: number;
  /**
   * Left out, it reaches `DialogSection` as undefined, where the default of true applies. Pass
   * false when actions or a footer follow.
   */
  withBottomPadding?: boolean;
};

/**
 * The padding belongs to the scrolled content, not to the frame, so the content moves through it
 * to the section's edge.
 */
export const DialogBodyScrollable = ({
  backgroundColor = colors.white,
  bodyPadding = 16,
  children,
  withBottomPadding,
}: BodyProps) => (
  <DialogSection backgroundColor={backgroundColor} withBottomPadding={withBottomPadding}>
    <ScrollLayout contentContainerStyle={{ padding: bodyPadding }}>{children}</ScrollLayout>
  </DialogSection>
);

/**
 * `justify` places the children in the inner column; the section around it keeps its own default.
 */
export const DialogBodyStatic = ({
  backgroundColor = colors.white,
  bodyPadding = 16,
  children,
  justify = 'center',
  withBottomPadding,
}: BodyProps & { justify?: ViewStyle['justifyContent'] }) => (
  <DialogSection backgroundColor={backgroundColor} withBottomPadding={withBottomPadding}>
    <Column justify={justify} style={{ padding: bodyPadding }}>
      {children}
    </Column>
  </DialogSection>
);

export const DialogActionsContent = ({ children }: PropsWithChildren) => (
  <Row grow={0} justify="center" shrink={0} style={{ padding: 16 }}>
    {children}
  </Row>
);

type ActionsProps = Coloured & {
  /** Whether a `DialogFooter` follows. */
  hasSubfooter?: boolean;
};

/**
 * With a `DialogFooter` below, the room for the notch is left to that footer. Otherwise both would
 * add 16, and a gap would open between them.
 */
export const DialogActionsBorderless = ({
  backgroundColor = colors.transparent,
  children,
  hasSubfooter = false,
}: ActionsProps) => (
  <DialogSection backgroundColor={backgroundColor} grow={0} shrink={0} withBottomPadding={!hasSubfooter}>
    <DialogActionsContent>{children}</DialogActionsContent>
  </DialogSection>
);

/** The same with a line above it. */
export const DialogActionsBordered = (props: ActionsProps) => (
  <>
    <Divider />
    <DialogActionsBorderless {...props} />
  </>
);

/**
 * Meant as the lowest section, it keeps the room for the notch: below its row lie 16 on plain
 * screens and 16 + 16 = 32 on notched ones.
 */
export const DialogFooter = DisplayNameHoC('DialogFooter')(
  ({ backgroundColor = colors.transparent, children }: Coloured) => (
    <DialogSection backgroundColor={backgroundColor} grow={0} shrink={0}>
      <Row grow={0} justify="center" shrink={0} style={{ paddingBottom: 16 }}>
        {children}
      </Row>
    </DialogSection>
  ),
);
