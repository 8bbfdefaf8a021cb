import type { RootState } from '../../model/RootState';

/** The one dialog that may be open. While none is, it has no `id`. */
export const dialogSelector = () => (state: RootState) => state.get('ui').get('dialog');
