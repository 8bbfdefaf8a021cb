import { createElement, useEffect, useRef } from 'react';
import { settable } from '../../testing/fakes';
import type { WebFrame as WebFrameContract, WebFrameProps } from './types';

type Frame = { current: WebFrameProps };

/** The frames that are mounted, oldest first. Call their `onLoad`, `onError`, `onMessage` to play the page. */
export const webFrameFake = settable(() => ({ frames: [] as Frame[] }));

export const WebFrame: WebFrameContract = (props: WebFrameProps) => {
  const frame = useRef(props);
  useEffect(() => {
    frame.current = props;
  });
  useEffect(() => {
    webFrameFake.frames = [...webFrameFake.frames, frame];
    return () => {
      webFrameFake.frames = webFrameFake.frames.filter((other) => other !== frame);
    };
  }, []);
  return createElement('WebFrame', props.hidden ? null : { accessibilityLabel: props.label });
};
