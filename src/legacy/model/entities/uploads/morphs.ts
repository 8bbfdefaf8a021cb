import type { MorphType } from './uploadVocabulary';

/** Names the record that an upload belongs to. */
export const getMorphSignature = ({ morphId, morphType }: { morphId: unknown; morphType: MorphType }): string =>
  `${morphType}/${morphId}`;

/** Gives a server's upload to its owner alone. What is no upload record, such as its path, stays as it is. */
export const makeMorph = (morphId: unknown, morphType: MorphType) => {
  const morphs = [getMorphSignature({ morphId, morphType })];
  return (upload: unknown): unknown => (typeof upload === 'object' && upload ? { ...upload, morphs } : upload);
};
