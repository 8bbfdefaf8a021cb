import { useForm, useFormState } from 'react-hook-form';
import { type Either, isLeft } from '@/services/codecs/either';
import { usePageHistory } from '../navigation/usePageHistory';
import type { EmailFields } from './accountRequests';

type Options = {
  /** The page that says that the e-mail was sent. */
  next: string;
  onRefused: () => void;
  request: (fields: EmailFields) => Promise<Either<unknown, unknown>>;
};

/** The form of a page that has an e-mail sent. */
export const useEmailForm = ({ next, onRefused, request }: Options) => {
  const form = useForm<EmailFields>({ defaultValues: { email: '' }, mode: 'onChange' });
  const { isSubmitting } = useFormState({ control: form.control });
  const history = usePageHistory();
  const submit = form.handleSubmit(async (fields) => {
    const result = await request(fields);
    if (isLeft(result)) onRefused();
    else history.push(next, fields);
  });
  return { form, isSubmitting, submit: () => void submit() };
};

export type EmailForm = ReturnType<typeof useEmailForm>;
