import { type ComponentType, useRef } from 'react';
import type { Without } from '../../Without';
import type { TextInputElement } from '../input/InputView';

/** By the name of the field; null where it is no longer drawn. */
type Inputs = Readonly<Record<string, TextInputElement | null>>;

export type TabIndex = {
  /** The `innerRef` of every field. */
  onGetInput: (input: TextInputElement | null, name: string) => void;
  /** Of the fields whose return key leads to the next one. */
  onSubmitEditing: (name: string) => void;
};

/** Lets the return key lead from field to field, or do what the host's own `onSubmitEditing` does. */
export const FormTabIndexHoC = <Props extends object>(Component: ComponentType<Props & TabIndex>) => {
  const WithTabIndex = ({
    onSubmitEditing,
    ...props
  }: Without<Props, keyof TabIndex> & { onSubmitEditing?: (event: { inputName: string; inputs: Inputs }) => void }) => {
    const inputs = useRef(new Map<string, TextInputElement | null>());

    const focusNext = (name: string) => {
      const names = [...inputs.current.keys()];
      const following = names.slice(names.indexOf(name) + 1).map((other) => inputs.current.get(other));
      following.find((input) => input)?.focus();
    };

    return (
      <Component
        {...(props as unknown as Props)}
        onGetInput={(input, name) => {
          inputs.current.set(name, input);
        }}
        onSubmitEditing={(inputName) =>
          onSubmitEditing
            ? onSubmitEditing({ inputName, inputs: Object.fromEntries(inputs.current) })
            : focusNext(inputName)
        }
      />
    );
  };
  return WithTabIndex;
};
