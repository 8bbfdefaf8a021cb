import { type BoxProps, Column } from '../layout/boxes';

/** Keeps the fields of a form apart. */
export const FormGroup = ({ paddingBottom = 16, style, ...props }: BoxProps & { paddingBottom?: number }) => (
  <Column grow={0} shrink={0} {...props} style={[{ paddingBottom }, style]} />
);
