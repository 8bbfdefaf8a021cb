import type { PropsWithChildren } from 'react';
import { Column, Row } from '../layout/boxes';
import { Rating, type RatingProps } from './Rating';

/** Stars with a text beside them. */
export const RatingWithText = ({ children, ...rating }: PropsWithChildren<RatingProps>) => (
  <Row align="center" flexWrap="wrap" grow={0} style={{ paddingVertical: 4 }}>
    <Column grow={0}>
      <Rating {...rating} />
    </Column>
    <Column grow={0} style={{ paddingLeft: 4 }}>
      {children}
    </Column>
  </Row>
);
