import { Children, type ReactNode } from 'react';
import { Row } from '../layout/boxes';
import type { GridProps } from '../layout/grid';

type Props = Pick<GridProps, 'align'> & { children?: ReactNode; height?: number };

/** The place of a loader, which takes no room while it is empty: `<LoaderWrapper>{isLoading && …}</LoaderWrapper>`. */
export function LoaderWrapper({ align, children, height = 48 }: Props) {
  const isEmpty = !Children.toArray(children).some(Boolean);
  return (
    <Row
      align={align}
      grow={0}
      justify="center"
      shrink={0}
      style={isEmpty ? { height: 0 } : { height, marginVertical: 24 }}
    >
      {!isEmpty && children}
    </Row>
  );
}
