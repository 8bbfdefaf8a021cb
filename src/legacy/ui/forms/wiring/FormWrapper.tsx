import { type BoxProps, Column } from '../../layout/boxes';

type Props = BoxProps & {
  /** Has no effect on a phone, where the return keys of the fields and the buttons send a form. */
  onSubmit?: () => unknown;
};

/** Holds the fields of a form. */
export const FormWrapper = ({ onSubmit: _, ...props }: Props) => <Column {...props} />;
