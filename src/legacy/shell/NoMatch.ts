import { useEffect } from 'react';
import { useHistory } from '@/services/router/router';

/** Takes paths that no screen serves: back to where the user was. */
export function NoMatch() {
  const history = useHistory();
  useEffect(() => history.goBack(), [history]);
  return null;
}
