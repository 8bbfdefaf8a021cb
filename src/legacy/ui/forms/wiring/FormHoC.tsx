import type { ComponentProps, ComponentType } from 'react';
import type { FieldErrors } from '../../../forms/checkField';
import { Form } from '../../../forms/Form';
import type { FormErrors, FormValues } from '../../../forms/formState';
import { useForm } from '../../../forms/useForm';
import { Column } from '../../layout/boxes';
import type { Without } from '../../Without';
import { dismissingTaps } from './dismissingTaps';

/** What a form component gets beside the props of its host. */
export type FormBinding = ReturnType<typeof useForm>;

type FormProps = ComponentProps<typeof Form>;

/** What a validator that asks the server is given. `Known` are the props of the host that it reads. */
export type AsyncChange<Known = object> = {
  fieldName: string;
  props: Known & { asyncErrors: FormErrors };
  values: FormValues;
};

type Rules<Known> = Partial<Omit<FormProps, 'asyncValidate' | 'children' | 'props' | 'validate'>> & {
  /** Gives the errors that it finds or fails with them; only the one of the changed field counts. */
  asyncValidate?: (change: AsyncChange<Known>) => Promise<FieldErrors | undefined>;
  /** Finds errors by field name, or under `FORM_ERROR` what is wrong with the whole. */
  validate?: (values: FormValues, props: Known) => FieldErrors | undefined;
};

type Configuration<Known> = Rules<Known> & {
  /** A tap beside the fields closes the keyboard, unless this is false. */
  handleKeyboardDismiss?: boolean;
  /** Of the area that takes those taps. */
  grow?: number;
};

/**
 * Makes a component a form of the store. Its host may pass everything that can be configured here as a prop, too, which
 * then counts more.
 */
export const FormHoC =
  <Known extends object = object>({ grow, handleKeyboardDismiss = true, ...rules }: Configuration<Known> = {}) =>
  <Props extends Known>(Component: ComponentType<Props & FormBinding>) => {
    const Bound = (props: Props) => <Component {...props} {...useForm()} />;

    const WithForm = (given: Without<Props, keyof FormBinding> & Rules<Known>) => {
      const props = given as unknown as Props;
      const content = <Bound {...props} />;
      return (
        <Form {...({ ...rules, ...given, props } as unknown as FormProps)}>
          {handleKeyboardDismiss ? (
            <Column {...dismissingTaps} grow={grow}>
              {content}
            </Column>
          ) : (
            content
          )}
        </Form>
      );
    };
    return WithForm;
  };
