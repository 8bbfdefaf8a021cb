/*
 * Puts a number before each child that is drawn. `Children.toArray` drops null, undefined and
 * booleans first, so a child left out by a condition leaves no gap: `[a, null, b]` becomes 1 and
 * 2.
 */
import { Children, type PropsWithChildren } from 'react';
import { Column, Row } from '../layout/boxes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { Body } from '../typography/texts';
import { List } from './bullets';

/** Numbers its children. */
export const OrderedList = DisplayNameHoC('Molecules.List.Ordered')(({ children }: PropsWithChildren) => (
  <List>
    {Children.map(Children.toArray(children), (child, index) => {
      // The index starts at 0. A fragment counts as one child and gets one number.
      const place = `${index + 1}.`;
      return (
        <Row grow={0}>
          <Column grow={0} shrink={0} style={{ paddingRight: 8 }}>
            <Body>{place}</Body>
          </Column>
          <Column>{child}</Column>
        </Row>
      );
    })}
  </List>
));
