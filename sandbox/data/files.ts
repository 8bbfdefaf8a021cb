/*
 * Derives the stored files from the image and document keys in the merchant and category seeds, so
 * a key added there gets its file without a change here. Only the files of messages and request
 * attachments are listed by hand. No bytes are kept: each file holds a motif and a variant number
 * for a drawing.
 */
import { seedMerchants } from './merchants.ts';
import { seedCategories } from './services.ts';
import type { Timeline } from './timeline.ts';
import type { Drawing, StoredFile } from './types/files.ts';

const createFile = (key: string, motif: Drawing['motif'], variant: number): StoredFile => {
  // `message/sifone.png` gives the category `message` and the name `sifone.png`. Anything after a
  // second slash would be dropped from the name.
  const [category = '', name = ''] = key.split('/');
  return {
    key,
    name,
    mimeType: name.endsWith('.pdf') ? 'application/pdf' : 'image/png',
    size: name.endsWith('.pdf') ? 900 : 3200,
    category,
    confirmed: true,
    content: { drawing: { motif, variant } },
  };
};

/** One face for everybody who shows one; the numbers choose among the drawn ones. */
const faces: Record<string, number> = {
  marco: 5,
  lello: 3,
  rita: 2,
  ivo: 9,
  flavia: 4,
  bice: 8,
  verdi: 7,
  'idro-brianza': 6,
};

/**
 * Both ends of the key are cut in one pass, hence the `g` flag: `merchant_profile_image/marco.png`
 * becomes `marco` and gives 5. A name missing from the table gets 0.
 */
const faceOf = (key: string) => faces[key.replace(/^.*\/|\.png$/g, '')] ?? 0;

/** Everything that merchants, messages and categories refer to. */
export const seedFiles = (timeline: Timeline): StoredFile[] => [
  ...seedMerchants(timeline).flatMap(({ id, profileImage, galleryImages, verificationDocuments }) => [
    ...(profileImage === null ? [] : [createFile(profileImage, 'person', faceOf(profileImage))]),
    ...galleryImages.map((key, index) => createFile(key, 'work', id + index)),
    ...verificationDocuments.map((key) => createFile(key, 'document', 0)),
  ]),
  ...seedCategories().map(({ image }, index) => createFile(image, 'work', index)),
  createFile('message/preventivo.pdf', 'document', 0),
  createFile('message/lavandino.png', 'work', 1),
  createFile('message/sifone.png', 'work', 5),
  createFile('request_attachment/bagno-1.png', 'work', 9),
  createFile('request_attachment/bagno-2.png', 'work', 13),
];
