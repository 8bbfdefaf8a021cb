import { allowedMimeTypes, type MimeType } from '../../model/entities/uploads/fileTypes';
import type { PickedFile } from '../../model/entities/uploads/pickedFiles';
import { maxSize } from '../../model/entities/uploads/uploadLimits';

/** What files can be picked for. */
export type PickedCategory = keyof typeof allowedMimeTypes;

/** Whether the server takes a file of this type and size for that purpose. */
export const isWithinLimits =
  (category: PickedCategory) =>
  ({ file }: PickedFile): boolean =>
    allowedMimeTypes[category].includes(file.type as MimeType) && file.size <= maxSize[category];
