import { useForm, useFormState } from 'react-hook-form';
import { isLeft } from '@/services/codecs/either';
import { t } from '@/services/codecs/t';
import { useAutologinFrame } from '@/services/session/useAutologinFrame';
import { getAuthorizationPath } from '../navigation/getAuthorizationPath';
import { mergeQueryParams } from '../navigation/mergeQueryParams';
import { useAuthQueryParam } from '../navigation/useAuthQueryParam';
import { usePageHistory } from '../navigation/usePageHistory';
import { paths } from '../paths';
import { useResetPasswordRequest } from './accountRequests';

export type PasswordFields = { password: string };

type Options = {
  /** Where to ask for another link. */
  expiredPath: string;
  onExpired: () => void;
  onFailed: () => void;
  onSaved: () => void;
};

/**
 * The form of a page for a new password. Whoever sets one is logged in with it at once: the page draws the `frame` that
 * does so.
 */
export const usePasswordForm = ({ expiredPath, onExpired, onFailed, onSaved }: Options) => {
  const form = useForm<PasswordFields>({ defaultValues: { password: '' }, mode: 'onChange' });
  const { isSubmitting } = useFormState({ control: form.control });
  const token = useAuthQueryParam('token', t.string);
  const request = useResetPasswordRequest();
  const history = usePageHistory();
  // The server gives its code for Italy, whatever the country of the app.
  const [frame, start] = useAutologinFrame({ country: 'IT', responseType: 'id_token code', scope: 'openid+offline' });

  const save = form.handleSubmit(async ({ password }) => {
    const result = await request({ password, token });
    if (isLeft(result)) {
      const isExpired = result.left.type === 'ResponseError' && result.left.response.status === 422;
      if (!isExpired) return onFailed();
      onExpired();
      return history.replace(expiredPath);
    }
    onSaved();
    const answer = await start(result.right.response.headers['x-tarvelino-autologin-code'] ?? '');
    history.replace(
      isLeft(answer) ? mergeQueryParams(answer.left)(paths.authorization) : getAuthorizationPath(answer.right),
    );
  });
  // The keyboard's key would send it a second time, with a link that is no longer good.
  const submit = () => void (isSubmitting || save());

  return { form, frame, isSubmitting, submit };
};
