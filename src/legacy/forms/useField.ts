import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from '../model/storeBindings';
import type { FieldRules } from './createFormSession';
import { useFormSession } from './Form';
import { blur, change, focus } from './formActions';
import { getFieldValue } from './formSelectors';
import { useFieldMeta } from './useFieldMeta';

type Options = FieldRules & {
  /** Applied to every value that the user enters. */
  normalize?: (value: unknown) => unknown;
  /** These are called before the store hears of the event. */
  onChange?: (value: unknown, previousValue: unknown, name: string) => void;
  onFocus?: (name: string) => void;
  onBlur?: (name: string) => void;
};

/** Puts a field into the form around it. */
export const useField = (name: string, { normalize, onBlur, onChange, onFocus, validate }: Options = {}) => {
  const session = useFormSession();
  const { form } = session;
  const dispatch = useDispatch();
  const value = useSelector((state) => getFieldValue(state, form, name));
  const meta = useFieldMeta(form, name);

  useLayoutEffect(() => session.addField(name, { validate }), [name, session, validate]);
  useLayoutEffect(() => () => session.inputClosed(name), [name, session]);

  const input = {
    name,
    /** An empty text until the field has a value. */
    value: value ?? '',
    onChange: (entered: unknown) => {
      const next = normalize ? normalize(entered) : entered;
      session.fieldEdited(name);
      onChange?.(next, value, name);
      dispatch(change(form, name, next));
    },
    onFocus: () => {
      onFocus?.(name);
      dispatch(focus(form, name));
    },
    onBlur: () => {
      onBlur?.(name);
      dispatch(blur(form, name));
    },
  };
  return { input, meta };
};
