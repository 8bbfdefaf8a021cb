import { useEffect, useRef } from 'react';
import { hearWindow } from '../browser/hearWindow';
import type { WebFrame as Contract } from './types';

/** A browser doesn't tell when a page of another origin fails to load, so `onError` stays silent here. */
export const WebFrame: Contract = ({ url, label, hidden = false, onLoad, onMessage }) => {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(
    () =>
      hearWindow(
        () => frame.current?.contentWindow,
        (text, origin) => onMessage?.({ text, origin }),
      ),
    [onMessage],
  );

  return (
    <iframe
      ref={frame}
      src={url}
      title={label}
      onLoad={onLoad}
      style={{ border: 0, flex: 1, width: '100%', height: '100%', display: hidden ? 'none' : 'block' }}
    />
  );
};
