/*
 * Defines the endpoints that tell who is online and that send a heartbeat.
 */
import { list, map } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { oneOf } from '@/services/codecs/unions';
import { defineRoute } from '../defineRoute';

/**
 * Any status besides these two makes the decoder refuse the list.
 */
export const makeGetPresenceDecoder = () => list(map({ status: oneOf('offline', 'online'), userUuid: t.string }));

export const presence = {
  GET: defineRoute('GET', 'presence', { makeDecoder: makeGetPresenceDecoder }),
  POST: defineRoute('POST', 'presence/heartbeat'),
};
