import { applicationContextCodec, platformCodec } from '@/services/session/OAuth2State';
import { mergeQueryParams } from './mergeQueryParams';
import { useAuthQueryParam } from './useAuthQueryParam';

/** Gives the operation that tells another page of the package what this one was told: who shows it, and where. */
export const useContextualPath = (): ((path: string) => string) => {
  const application_context = useAuthQueryParam('application_context', applicationContextCodec);
  const platform = useAuthQueryParam('platform', platformCodec);
  return mergeQueryParams({ application_context, platform });
};
