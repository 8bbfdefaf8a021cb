const segmentsOf = (path: string): string[] => path.split('/').filter(Boolean);

/** Whether a link names the present path or one above it. A query or an anchor makes it a place of its own. */
export const isOpenAlready = (link: string, pathname: string): boolean => {
  const present = segmentsOf(pathname);
  return !/[?#]/.test(link) && segmentsOf(link).every((segment, index) => segment === present[index]);
};
