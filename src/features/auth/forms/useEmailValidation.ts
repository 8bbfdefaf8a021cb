import { useEffect, useRef, useState } from 'react';
import { isLeft, pipe } from '@/services/codecs/either';
import { t } from '@/services/codecs/t';
import { oneOf } from '@/services/codecs/unions';
import { trim } from '@/services/primitives/text';
import { post, withBody, withDecoder } from '@/services/rest-api/request';
import { useApiUrl } from '../providers/localization';
import { useTranslation } from '../providers/translations';

/** How long the user has to pause before the server is asked. */
const pause = 750;

const verdictCodec = t.type({ status: oneOf('ok', 'invalid') });

/**
 * Lets the server judge an address. `validate` gives what is wrong with it, or nothing. A check that a later one
 * overtakes gives no answer at all.
 */
export const useEmailValidation = () => {
  const apiUrl = useApiUrl();
  const required = useTranslation({ id: 'form.error.required' });
  const invalidAddress = useTranslation({ id: 'form.error.invalidEmailAddress' });
  const errorOccurred = useTranslation({ id: 'form.error.errorOccurred' });
  const [loading, setLoading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const check = async (emailAddress: string): Promise<string | undefined> => {
    const request = pipe(post, withBody({ emailAddress }), withDecoder(verdictCodec));
    const result = await request(apiUrl('/api/v1/validate/email-address'))();
    setLoading(false);
    if (isLeft(result)) return errorOccurred;
    return result.right.data.status === 'ok' ? undefined : invalidAddress;
  };

  const validate = async (value = ''): Promise<string | undefined> => {
    const emailAddress = trim(value);
    if (!emailAddress) return required;
    setLoading(true);
    clearTimeout(timer.current);
    return new Promise((resolve) => {
      timer.current = setTimeout(() => resolve(check(emailAddress)), pause);
    });
  };

  return { loading, validate };
};
