/*
 * Writes the window's size to the store at the start, at each change of the window, and once more
 * when the status bar's height is known. All three go through `update`, which reads the current
 * size and the latest `barHeight`.
 */
import { useEffect } from 'react';
import { statusBar } from '@/device/status-bar';
import { windowSize } from '@/device/window-size';
import { getRealWindowHeight } from '@/legacy/environment/layoutSizes';
import { setSize } from '@/legacy/model/slices/layout';
import { useDispatch } from '@/legacy/model/storeBindings';

/** Keeps the size of the window in the store. */
export function LayoutListener() {
  const dispatch = useDispatch();

  useEffect(() => {
    let barHeight = 0;
    const update = () => {
      const { height, width } = windowSize.window();
      dispatch(
        setSize({
          screenHeight: height,
          screenWidth: width,
          windowHeight: getRealWindowHeight({ offset: barHeight, screenHeight: height }),
          windowWidth: width,
        }),
      );
    };
    update();
    // iPhones tell the bar's height late.
    statusBar.height().then((height) => {
      // The size was already stored with this height, so a bar of 0 causes no second dispatch.
      if (height === barHeight) return;
      barHeight = height;
      update();
    });
    return windowSize.listen(update);
  }, [dispatch]);

  return null;
}
