import { useEffect } from 'react';
import { keyboard } from '@/device/keyboard';
import { statusBar } from '@/device/status-bar';
import { weAreInAndroid } from '@/legacy/environment/environment';
import { setKeyboard } from '@/legacy/model/slices/layout';
import { useDispatch } from '@/legacy/model/storeBindings';

/** A keyboard that changes its form hides and shows at once. */
const calm = 100;

/** Keeps the height of the on-screen keyboard in the store. */
export function KeyboardListener() {
  const dispatch = useDispatch();

  useEffect(() => {
    let barHeight = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const change = (keys: Parameters<typeof setKeyboard>[0]) => {
      clearTimeout(timer);
      timer = setTimeout(() => dispatch(setKeyboard(keys)), calm);
    };
    // Android measures the keyboard from below its status bar.
    if (weAreInAndroid) {
      statusBar.height().then((height) => {
        barHeight = height;
      });
    }
    const stop = keyboard.listen({
      onHide: () => change({ height: 0, open: false }),
      onShow: (height) => change({ height: height + barHeight, open: true }),
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [dispatch]);

  return null;
}
