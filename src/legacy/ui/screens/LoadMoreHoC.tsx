import { type ComponentType, useState } from 'react';
import type { Without } from '../Without';

type Loading = {
  /** How many items are there so far. */
  datasetSize?: number;
  loading?: boolean;
  onMore: (request: { nextPage: number }) => void;
  pageSize: number;
};

export type MorePages = {
  empty: boolean;
  loading: boolean;
  /** Every page so far was full, so there may be another. */
  more: boolean;
  onMore: () => void;
};

/** Counts the pages of a list that grows by them. */
export const useLoadMore = ({ datasetSize, loading = false, onMore, pageSize }: Loading): MorePages => {
  const [size, setSize] = useState(datasetSize);
  const [page, setPage] = useState(1);
  if (datasetSize !== undefined && datasetSize !== size) {
    setSize(datasetSize);
    // A list that has shrunk begins anew.
    if (size !== undefined && datasetSize < size) setPage(1);
  }
  return {
    empty: !datasetSize && !loading,
    loading,
    more: !loading && datasetSize !== undefined && datasetSize >= page * pageSize,
    onMore: () => {
      setPage(page + 1);
      onMore({ nextPage: page + 1 });
    },
  };
};

/** Gives the end of a list what `useLoadMore` tells. */
export const LoadMoreHoC = <Props extends object>(Component: ComponentType<Props & MorePages>) => {
  const WithMorePages = ({
    datasetSize,
    loading,
    onMore,
    pageSize,
    ...props
  }: Without<Props, keyof Loading | keyof MorePages> & Loading) => (
    <Component {...(props as unknown as Props)} {...useLoadMore({ datasetSize, loading, onMore, pageSize })} />
  );
  return WithMorePages;
};
