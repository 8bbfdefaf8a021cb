import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { windowSize } from '@/device/window-size';

const measure = () => {
  const screen = windowSize.screen();
  const window = windowSize.window();
  return {
    measured: true,
    screenHeight: screen.height,
    screenWidth: screen.width,
    windowHeight: window.height,
    windowWidth: window.width,
  };
};

const DimensionsContext = createContext(measure());

/** Gives the sizes of the screen and of the app's window, as they are now, to everything below. */
export const DimensionsProvider = ({ children }: PropsWithChildren) => {
  const [dimensions, setDimensions] = useState(measure);
  useEffect(() => windowSize.listen(() => setDimensions(measure())), []);
  return <DimensionsContext value={dimensions}>{children}</DimensionsContext>;
};

export const useViewportDimensions = () => useContext(DimensionsContext);
