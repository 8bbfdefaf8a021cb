/*
 * Holds the texts and the address of one picture, all empty at the start; a new picture overwrites
 * the four fields.
 */
import { Map as ImmutableMap, type MapOf } from 'immutable';
import { createReducer } from '../createReducer';
import { mergeFields } from '../mergeFields';

export const IMAGE_LIGHTBOX_IMAGE_SET = 'IMAGE_LIGHTBOX_IMAGE_SET';

type Picture = { altText: string; description: string; imageUrl: string; title: string };

/** The picture that the lightbox shows. */
export const imageLightboxReducer = createReducer<MapOf<Picture>>(
  ImmutableMap({ altText: '', description: '', imageUrl: '', title: '' }),
  {
    // The fields are picked by name, so anything else in the payload stays out of the state.
    [IMAGE_LIGHTBOX_IMAGE_SET]: (picture, { altText, description, imageUrl, title }: Picture) =>
      mergeFields(picture, { altText, description, imageUrl, title }),
  },
);
