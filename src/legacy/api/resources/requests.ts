/*
 * Defines the routes that create and change a request, and reads the answer to a creation.
 */
import { strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { changeFields } from '../changeFields';
import { defineRoute } from '../defineRoute';

export const makePostCreateRequestDecoder = () => strict({ id: t.number, uuid: t.string });

/**
 * The new request comes back as two ids: the numeric one becomes a string, the uuid stays as it
 * is.
 */
export const makePostCreateRequestMapper = () => (request: t.TypeOf<ReturnType<typeof makePostCreateRequestDecoder>>) =>
  changeFields(request, { id: String });

export const requests = {
  CREATE: defineRoute('POST', 'requests', {
    makeDecoder: makePostCreateRequestDecoder,
    makeMapper: makePostCreateRequestMapper,
  }),
  UPDATE: defineRoute('PATCH', 'requests/:requestId'),
};
