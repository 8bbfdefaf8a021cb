import { is } from 'immutable';
import { createContext, type ReactNode, use, useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import type { FormName } from '../constants/forms';
import { useSelector, useStore } from '../model/storeBindings';
import { createFormSession, type FormOptions, type FormSession } from './createFormSession';
import { initialize } from './formActions';
import { getInitialFormValues, hasForm } from './formSelectors';
import { type FormValues, toFormValues } from './formState';

type Props = FormOptions & {
  children: ReactNode;
  /** The form's id in the store. */
  form: FormName;
  initialValues?: object;
  /** Begins anew whenever the initial values change. */
  enableReinitialize?: boolean;
  /** Called after every change of any value, whoever made it. */
  onChange?: (values: FormValues, previousValues: FormValues) => void;
};

const FormContext = createContext<FormSession | undefined>(undefined);

export const useFormSession = (): FormSession => {
  const session = use(FormContext);
  if (!session) throw new Error('There is no form around this component.');
  return session;
};

const FormInstance = ({ children, form, initialValues, enableReinitialize, onChange, ...options }: Props) => {
  const store = useStore();
  const { dispatch, getState } = store;
  const [, revalidate] = useReducer((count: number) => count + 1, 0);
  const [session] = useState(() => createFormSession(store, form, revalidate));
  const [isReady, setReady] = useState(false);
  const values = useSelector((state) => state.get('form').get(form)?.get('values'));

  useLayoutEffect(() => session.open(), [session]);

  // After every drawing: the store may have lost the form, and what the validators know may have changed.
  useLayoutEffect(() => {
    session.configure(options);
    const isStale = () => !is(toFormValues(initialValues), getInitialFormValues(getState(), form));
    if (!hasForm(getState(), form) || (enableReinitialize && isStale())) dispatch(initialize(form, initialValues));
    session.validate();
    setReady(true);
  });

  const previousValues = useRef(values);
  useEffect(() => {
    const previous = previousValues.current;
    previousValues.current = values;
    if (values && previous && !is(values, previous)) onChange?.(values, previous);
  });

  // Fields draw what the store holds, so they wait until it holds the form.
  return isReady && <FormContext value={session}>{children}</FormContext>;
};

/** A form of the store, for the fields below it. */
export const Form = (props: Props) => <FormInstance key={props.form} {...props} />;
