import { useSelector } from '../../model/storeBindings';

/** The sizes of the screen, of the app's window and of the keyboard, as they are now. */
export const useMediaQueries = () => {
  const layout = useSelector((state) => state.get('ui').get('layout'));
  return {
    deviceKeyboard: layout.get('keyboard'),
    screenHeight: layout.get('screenHeight'),
    screenWidth: layout.get('screenWidth'),
    windowHeight: layout.get('windowHeight'),
    windowSize: layout.get('windowSize'),
    windowWidth: layout.get('windowWidth'),
  };
};

export type MediaQueries = ReturnType<typeof useMediaQueries>;
