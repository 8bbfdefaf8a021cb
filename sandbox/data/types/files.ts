import type { FileKey } from './primitives.ts';

export type MimeType =
  | 'application/msword'
  | 'application/pdf'
  | 'application/vnd.ms-excel'
  | 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet'
  | 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'
  | 'image/gif'
  | 'image/jpeg'
  | 'image/jpg'
  | 'image/png'
  | 'text/plain';

export type Drawing = { motif: 'document' | 'person' | 'work'; variant: number };

/** A seeded file is drawn when somebody asks for it; an uploaded one keeps its bytes. */
export type FileContent = { drawing: Drawing } | { bytes: Uint8Array };

export type StoredFile = {
  key: FileKey;
  name: string;
  mimeType: MimeType;
  size: number;
  category: string;
  /** An upload can be read from the moment that the app confirms it. */
  confirmed: boolean;
  content: FileContent | null;
};
