/** The parts of an address: the query without its "?", the anchor with its "#". */
export const splitUrl = (url: string): { path: string; query: string; anchor: string } => {
  const [, path = '', query = '', anchor = ''] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(url) ?? [];
  return { anchor, path, query };
};
