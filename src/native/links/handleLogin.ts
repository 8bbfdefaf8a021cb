import type { useAutologinFrame } from '@/legacy/api/AutologinFrameProvider';
import { login } from '@/legacy/api/login';
import type { Dispatch } from '@/legacy/model/Dispatch';
import { getQueryParams } from '@/legacy/routes/urls';
import { isRight } from '@/services/codecs/either';
import { noop } from '@/services/primitives/noop';
import { splitUrl } from '@/services/primitives/splitUrl';

/** Turns an autologin token into an authorization. */
export type Authorize = ReturnType<typeof useAutologinFrame>[1];

/** There is one hidden frame, so one login runs at a time. */
let running: { altk: string; end: Promise<void> } | undefined;

const logIn = async (altk: string, authorize: Authorize, dispatch: Dispatch): Promise<void> => {
  const authorization = await authorize(altk);
  if (isRight(authorization)) await dispatch(login({ token: authorization.right.code }));
};

/**
 * Logs in with the token that an address carries, if it does. A token that doesn't work changes nothing. Any address waits
 * for a login that has begun: its outcome decides what the user may open.
 */
export const handleLogin = async ({
  authorize,
  dispatch,
  url,
}: {
  authorize: Authorize;
  dispatch: Dispatch;
  url: string;
}): Promise<void> => {
  const altk: string | undefined = getQueryParams(`?${splitUrl(url).query}`).altk;
  while (running && running.altk !== altk) await running.end;
  if (!altk) return;
  running ??= {
    altk,
    end: logIn(altk, authorize, dispatch)
      .catch(noop)
      .finally(() => {
        running = undefined;
      }),
  };
  await running.end;
};
