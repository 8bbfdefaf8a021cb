import { APPLICATION_PLATFORM, APPLICATION_VERSION } from '../environment/environment';
import type { ApiResponse } from './ApiResponse';

export const headers = {
  ACCEPT: 'Accept',
  AUTHORIZATION: 'Authorization',
  CONTENT_TYPE: 'Content-Type',
  OLD_PASSWORD: 'Old-Password',
  REFERER: 'Referer',
} as const;

/** The marketplace's own. */
export const customHeaders = {
  /** A one-time code that logs in whom the answer is about. */
  ALTK_HEADER: 'X-Tarvelino-Autologin-Code',
  APPLICATION_PLATFORM: 'X-Tarvelino-Application-Platform',
  APPLICATION_PLATFORM_VERSION: 'X-Tarvelino-Application-Platform-Version',
  APPLICATION_VERSION: 'X-Tarvelino-Application-Version',
  CLIENT_FINGERPRINT: 'X-Tarvelino-Client-Fingerprint',
  CLIENT_SESSION_ID: 'X-Tarvelino-Client-Session-ID',
  EXPERIMENT: 'X-Tarvelino-Experiment',
  FIRST_QUOTE_TUTORIAL_HEADER: 'X-Tarvelino-Education-QuoteTutorial',
  MERCHANTS_SELECTION_TOKEN: 'X-Tarvelino-Merchants-Selection-Token',
  /** "true" when the phone number of a new request is verified already. */
  PHONE_VERIFIED_HEADER: 'X-Tarvelino-PhoneNumber-Verified',
} as const;

/** Every call sends these; a call may send other values. */
export const defaultHeaders = {
  [headers.ACCEPT]: 'application/json',
  [customHeaders.APPLICATION_PLATFORM]: APPLICATION_PLATFORM,
  [customHeaders.APPLICATION_VERSION]: APPLICATION_VERSION,
  [headers.CONTENT_TYPE]: 'application/json',
};

export const readHeader = (response: ApiResponse, name: string): string | undefined =>
  response.headers?.[name.toLowerCase()];
