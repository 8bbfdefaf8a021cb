import type { ComponentType } from 'react';

export type WebFrameMessage = { text: string /** Origin of the page that spoke. */; origin: string };

export type WebFrameProps = {
  url: string;
  /** What a screen reader calls the page. */
  label: string;
  /** Loads and listens without being seen. */
  hidden?: boolean;
  onLoad?: () => void;
  onError?: (reason: string) => void;
  onMessage?: (message: WebFrameMessage) => void;
};

/** A page of an outside server, shown inside the app or loaded hidden. */
export type WebFrame = ComponentType<WebFrameProps>;
