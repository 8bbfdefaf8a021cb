/*
 * Trades a one-time code for an authorization response by opening the server's address in a hidden
 * web frame. Starting builds the address and puts the frame's props into state; the drawn frame
 * then reports through `onMessage` or `onError`. These two and a timer meet in `end`, which stops
 * the timer, takes the frame away and settles the promise. Both kinds of result carry the caller's
 * own state, without the code that was added for the server.
 */
import { type ReactNode, useState } from 'react';
import { WebFrame } from '@/device/web-frame';
import type { WebFrameMessage, WebFrameProps } from '@/device/web-frame/types';
import { type Either, isLeft, left, right } from '../codecs/either';
import { t } from '../codecs/t';
import { type AuthorizationRequest, buildAuthorizationUrl } from './buildAuthorizationUrl';
import { getAuthorizationOrigin } from './getAuthorizationOrigin';
import type { OAuth2State } from './OAuth2State';
import {
  type AuthorizationResponse,
  isResponseOfType,
  parseAuthorizationResponse,
  type ResponseType,
} from './parseAuthorizationResponse';

type Options<Type extends ResponseType> = Omit<AuthorizationRequest, 'redirectUri'> & {
  responseType: Type;
  /** Milliseconds. */
  timeout?: number | undefined;
};

type FrameResult<Type extends ResponseType> = Either<
  { error: string; state: OAuth2State },
  AuthorizationResponse<Type> & { state: OAuth2State }
>;

/**
 * Undefined means that the text is no answer and the wait goes on; a left is an answer too, one
 * that ends the authorization with its error.
 */
const readAnswer = (text: string) => {
  try {
    const message: unknown = JSON.parse(text);
    return t.UnknownRecord.is(message) ? parseAuthorizationResponse(message) : undefined;
  } catch {
    return undefined;
  }
};

/**
 * Authorizes with a one-time code instead of a login page. The server's answer comes through a page that nobody sees:
 * the caller draws the first part of the result, the second begins with a code and always comes to an end.
 */
export const useAutologinFrame = <Type extends ResponseType>({
  country,
  responseType,
  scope,
  state = {},
  timeout = 30_000,
}: Options<Type>): [frame: ReactNode, start: (altk: string) => Promise<FrameResult<Type>>] => {
  const [page, setPage] = useState<WebFrameProps>();

  const start = async (altk: string): Promise<FrameResult<Type>> => {
    const origin = getAuthorizationOrigin(country);
    const url = await buildAuthorizationUrl({
      country,
      redirectUri: `${origin}/authentication/proxy`,
      responseType,
      scope,
      state: { ...state, altk, target: 'webview' },
    });
    if (isLeft(url)) return left({ ...url.left, state });

    return new Promise((resolve) => {
      const end = (result: FrameResult<Type>): void => {
        clearTimeout(timer);
        setPage(undefined);
        resolve(result);
      };
      const fail = (error: string): void => end(left({ error, state }));
      // `end` refers to this timer although it is declared first. That works because nothing calls
      // `end` before the timer is set.
      const timer = setTimeout(() => fail('autologin_frame_timed_out'), timeout);

      const onMessage = (message: WebFrameMessage): void => {
        const answer = message.origin === origin ? readAnswer(message.text) : undefined;
        if (!answer) return;
        if (isLeft(answer)) fail(answer.left.error);
        else if (isResponseOfType(answer.right, responseType)) end(right({ ...answer.right, state }));
        else fail('response_type_mismatch');
      };

      const onError = (): void => fail('autologin_frame_load_failed');
      const own = { hidden: true, label: '', onError, onMessage, url: url.right };
      setPage((shown) => shown ?? own);
    });
  };

  // The caller must draw this node: otherwise no page loads, and a start ends only by its timeout.
  return [page && <WebFrame {...page} />, start];
};
