/*
 * Draws the sections of the older kit one under another in a scroll view, backed by a store,
 * translations, viewport dimensions and an in-memory router of its own. The outer component
 * creates the store and the providers; the inner one sits below them, because it dispatches to
 * that store and reads the dimensions. Viewport sizes flow through an effect into the store, and
 * the button at the top sets the network status there to offline.
 */
import { useEffect, useState } from 'react';
import { ScrollView } from '@/design/shared/ScrollView';
import { fonts } from '@/device/fonts';
import { MemoryRouter } from '@/services/router/router';
import { DimensionsProvider, useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { IntlProvider } from '../../i18n/IntlProvider';
import { createStore } from '../../model/createStore';
import { setSize } from '../../model/slices/layout';
import { networkStatuses, setNetworkStatus } from '../../model/slices/networkStatus';
import { StoreProvider, useDispatch } from '../../model/storeBindings';
import { DefaultButton } from '../buttons/buttons';
import { Column } from '../layout/boxes';
import { BaseLayout } from '../network/BaseLayout';
import { NetworkStatus } from '../network/NetworkStatus';
import { Toasts } from '../toasts/Toasts';
import { Body } from '../typography/texts';
import { Controls } from './Controls';
import { Dialogs } from './Dialogs';
import { Drawings } from './Drawings';
import { Forms } from './Forms';
import { Joins } from './Joins';
import { Media } from './Media';
import { Search } from './Search';
import { Surfaces } from './Surfaces';
import { Texts } from './Texts';
import { Widgets } from './Widgets';

const Pages = () => {
  const dispatch = useDispatch();
  const { screenHeight, screenWidth, windowHeight, windowWidth } = useViewportDimensions();
  // Copies the viewport into the store after the first render and again when one of the four
  // numbers changes. Listing the numbers rather than the object that holds them avoids a dispatch
  // for a new object with equal values.
  useEffect(() => {
    dispatch(setSize({ screenHeight, screenWidth, windowHeight, windowWidth }));
  }, [dispatch, screenHeight, screenWidth, windowHeight, windowWidth]);
  return (
    <Column>
      <NetworkStatus />
      <BaseLayout>
        <ScrollView style={{ flex: 1, padding: 16 }}>
          <DefaultButton onClick={() => dispatch(setNetworkStatus(networkStatuses.OFFLINE))}>
            <Body>{networkStatuses.OFFLINE}</Body>
          </DefaultButton>
          <Drawings />
          <Controls />
          <Texts />
          <Forms />
          <Joins />
          <Search />
          <Media />
          <Widgets />
          <Dialogs />
          <Surfaces />
        </ScrollView>
        <Toasts />
      </BaseLayout>
    </Column>
  );
};

/** Everything of the older kit on one page, to look at while building it. */
export const Gallery = () => {
  // Passing a function makes React build the store at mount and keep it, with all that was
  // dispatched to it, across renders. A direct createStore call as the argument would build
  // another store on each render.
  const [store] = useState(() =>
    createStore({
      appName: 'Gallery',
      initialState: { config: { i18n: { country: 'IT', language: { current: 'it' } } } },
    }),
  );
  useEffect(() => {
    fonts.load();
  }, []);
  return (
    <StoreProvider store={store}>
      <IntlProvider>
        <DimensionsProvider>
          <MemoryRouter>
            <Pages />
          </MemoryRouter>
        </DimensionsProvider>
      </IntlProvider>
    </StoreProvider>
  );
};
