import { List, type MapOf } from 'immutable';
import { BaseModel, getInstance } from '../getInstance';

export type UploadUrls = MapOf<{ l?: string; m?: string; s?: string; source: string; xl?: string; xs?: string }>;

export type UploadModel = MapOf<{
  mimeType: string;
  /** Signatures of the records that it belongs to. */
  morphs: List<string>;
  name: string;
  /** On the device until the server has the file, then on the server. */
  path: string;
  /** The server doesn't have it yet. */
  pending: boolean;
  /** The server's addresses are known. */
  persisted: boolean;
  size?: number;
  urls?: UploadUrls;
}>;

export const UploadModel = BaseModel.merge({ morphs: List(), pending: false, persisted: true });

export const toUpload = (raw: unknown): UploadModel => getInstance(raw, UploadModel);
