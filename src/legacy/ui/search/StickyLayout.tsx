import { Children, type ComponentProps, isValidElement, type ReactNode, useState } from 'react';
import { ScrollLayout } from '../keyboard/ScrollLayout';
import { type BoxProps, Row } from '../layout/boxes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

type StickyProps = {
  /** Whether it stays at the top; so it does unless told otherwise. */
  sticky?: boolean;
};

/** What stays at the top of a `StickyLayout` while the rest scrolls. */
export const StickyLayoutElement = DisplayNameHoC('Molecules.Layout.Sticky')(
  ({ sticky: _, ...props }: BoxProps & StickyProps) => <Row {...props} grow={0} shrink={0} />,
);

const isSticky = (child: ReactNode): boolean =>
  isValidElement<StickyProps>(child) && (child.props.sticky ?? child.type === StickyLayoutElement);

/** Scrolls what it holds, but for its sticky children. Which of them these are is settled when it is first drawn. */
export const StickyLayout = DisplayNameHoC('Molecules.Layout.Sticky')(
  ({ children, ...props }: ComponentProps<typeof ScrollLayout>) => {
    const shown = Children.toArray(children);
    const [stickyHeaderIndices] = useState(() => shown.flatMap((child, index) => (isSticky(child) ? [index] : [])));
    return (
      <ScrollLayout {...props} stickyHeaderIndices={stickyHeaderIndices}>
        {shown}
      </ScrollLayout>
    );
  },
);
