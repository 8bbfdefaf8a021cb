/*
 * Tells whether the id in the store's dialog state is the given one.
 */
import { useSelector } from '../../model/storeBindings';
import { dialogSelector } from './dialogSelector';

const selectDialog = dialogSelector();

export const useIsDialogOpen = (id: string): boolean => useSelector((state) => selectDialog(state).get('id') === id);
