import { type Fake, operation, settable } from '../../testing/fakes';
import type { MediaPicker, MediaPickerOptions, PickedMedia } from './types';

/** `media` is what the user picks. `failure` is the code of a refusal; without media the user leaves. */
export const mediaPickerFake = settable(() => ({ media: [] as PickedMedia[], failure: null as string | null }));

const pick = async (_options: MediaPickerOptions): Promise<PickedMedia[]> => {
  const { failure, media } = mediaPickerFake;
  const code = failure ?? (media.length === 0 ? 'E_PICKER_CANCELLED' : null);
  if (code) throw Object.assign(new Error(code), { code });
  return media;
};

export const mediaPicker: Fake<MediaPicker> = { openCamera: operation(pick), openLibrary: operation(pick) };
