export type KeyboardListeners = {
  /** `height` is the final height of the keyboard's frame. */
  onShow: (height: number) => void;
  onHide: () => void;
};

/** The on-screen keyboard: told as it begins to move on iPhones, once it stands on Android. */
export type Keyboard = {
  dismiss(): void;
  listen(listeners: KeyboardListeners): () => void;
};
