/*
 * Wraps a screen so that its title ids are dispatched once it has mounted, while its props pass
 * through untouched.
 */
import { type ComponentType, useEffect } from 'react';
import { setDocumentTitle } from '../../model/slices/documentTitle';
import { useDispatch } from '../../model/storeBindings';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

/** Puts a screen's title into the store when it opens: `DocumentTitleHoC(['spa.titles.settings.main'])(Settings)`. */
export const DocumentTitleHoC =
  (textIds: readonly string[] = []) =>
  <Props extends object>(Component: ComponentType<Props>) => {
    const WithDocumentTitle = (props: Props) => {
      const dispatch = useDispatch();
      // `textIds` is fixed when the screen is wrapped, so it needn't be a dependency: new props
      // don't dispatch the title again.
      useEffect(() => {
        dispatch(setDocumentTitle(textIds));
      }, [dispatch]);
      return <Component {...props} />;
    };
    // An empty `displayName` falls through to the function's name, too.
    const name = Component.displayName || Component.name || 'Unknown';
    return DisplayNameHoC(`DocumentTitleHoC(${name})`)(WithDocumentTitle);
  };
