/*
 * Reads uploads from the store by path or by the record they belong to. A record is matched
 * through a signature built from its id and type, which an upload may list among others. Both
 * factories return memoized selectors whose operands follow the state.
 */
import { createSelector } from 'reselect';
import { getMorphSignature } from '../entities/uploads/morphs';
import type { UploadModel } from '../entities/uploads/UploadModel';
import type { MorphType } from '../entities/uploads/uploadVocabulary';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';
import { firstOperand, secondOperand, strategyOperand } from './operands';
import { strategyTypes } from './strategyTypes';

const allUploadsSelector = (state: RootState) => entitiesSelector(state).get('uploads');

/** Finds the uploads of one record. */
export const findByMorph = (morphId: string, morphType: MorphType) => {
  // Built once per search, not per upload; id 1 of type MESSAGE gives 'MESSAGE/1'.
  const signature = getMorphSignature({ morphId, morphType });
  return (upload: UploadModel): boolean => Boolean(upload.get('morphs')?.includes(signature));
};

/** The latest upload of a record. */
export const uploadSelector = () =>
  createSelector(
    [allUploadsSelector, strategyOperand, firstOperand<string>, secondOperand<MorphType>],
    (uploads, strategy, morphId, morphType) =>
      strategy === strategyTypes.BY_MORPH && morphId && morphType
        ? uploads.findLast(findByMorph(morphId, morphType))
        : undefined,
  );

/** All, those of a record, or those with the given paths; by path, in the order in which they came. */
export const uploadsSelector = () =>
  createSelector(
    [allUploadsSelector, strategyOperand, firstOperand<string | Iterable<string>>, secondOperand<MorphType>],
    (uploads, strategy, key = [], morphType) => {
      // Without a type no signature can be built, and the next line then returns all uploads.
      if (strategy === strategyTypes.BY_MORPH && morphType) return uploads.filter(findByMorph(String(key), morphType));
      if (strategy !== strategyTypes.BY_PATHS) return uploads;
      // Pass a list even for one path, since a bare string would be split into characters. No key
      // gives an empty set and so no uploads.
      const paths = new Set(key);
      return uploads.filter((_, path) => paths.has(path));
    },
  );
