import type { ReadableRecord } from '../types/ReadableRecord';
export const getUserFullName = (user: ReadableRecord): string => `${user.getIn(['name'])} ${user.getIn(['surname'])}`;

/** The name of the service that a request or quote is about. */
export const getTaxonomyTagName = (item: ReadableRecord): string | undefined => {
  const name = item.getIn(['taxonomy', 'tag', 'name']);
  return typeof name === 'string' ? name : undefined;
};
