import { useEffect, useState } from 'react';
import { type AuthorizationRequest, buildAuthorizationUrl } from '@/services/session/buildAuthorizationUrl';

type AuthorizationUrl = Awaited<ReturnType<typeof buildAuthorizationUrl>>;

/** The address for a login, made once when the screen opens; nothing until it is ready. */
export const useAuthorizationUrl = (request: AuthorizationRequest): AuthorizationUrl | undefined => {
  const [first] = useState(request);
  const [url, setUrl] = useState<AuthorizationUrl>();
  useEffect(() => {
    buildAuthorizationUrl(first).then(setUrl);
  }, [first]);
  return url;
};
