export type MediaPickerOptions = {
  kind: 'photo' | 'video' | 'any';
  multiple: boolean;
  /** Lets the user cut the picture to the shape of this size. Phones keep the pixels that it has. */
  crop?: { width: number; height: number; title: string; confirm: string; cancel: string };
  /** Also hands over the content, as base64. */
  withData: boolean;
  /** iPhones convert their own picture format. */
  forceJpeg: boolean;
};

export type PickedMedia = { path: string; mime: string; size: number; filename?: string; data?: string };

/** Camera and photo library. Rejects with `code` "E_PICKER_CANCELLED" when the user leaves, else with the reason's code. */
export type MediaPicker = {
  openCamera(options: MediaPickerOptions): Promise<PickedMedia[]>;
  openLibrary(options: MediaPickerOptions): Promise<PickedMedia[]>;
};
