import { Children, cloneElement, Fragment, isValidElement, type PropsWithChildren, type ReactElement } from 'react';
import { Divider } from '../layout/Divider';
import { Padding } from '../layout/Padding';
import { Paper } from './Paper';

/** A card of rows with a line between any two. */
export const Group = ({ children }: PropsWithChildren) => (
  <Padding paddingBottom={16}>
    <Paper grow={0}>
      {Children.toArray(children).map((row, index) => (
        <Fragment key={isValidElement(row) ? row.key : index}>
          {index > 0 && <Divider />}
          <Padding paddingLeft={16} paddingRight={8}>
            {row}
          </Padding>
        </Fragment>
      ))}
    </Paper>
  </Padding>
);

type LabelProps = {
  /** Given by the group of options that the row belongs to. */
  checked?: boolean;
  children?: ReactElement<{ accent?: boolean }>;
};

/** The label of a row, which stands out while the row is checked. */
export const GroupLabel = ({ checked = false, children }: LabelProps) =>
  children ? (
    <Padding paddingBottom={8} paddingTop={8}>
      {cloneElement(children, { accent: checked, ...children.props })}
    </Padding>
  ) : null;
