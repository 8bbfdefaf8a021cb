/*
 * Checks which positions `StickyLayout` hands to the scroll view as sticky.
 */
import { render, screen } from '@testing-library/react-native';
import { createStore } from '../../model/createStore';
import { StoreProvider } from '../../model/storeBindings';
import { Column } from '../layout/boxes';
import { StickyLayout, StickyLayoutElement } from './StickyLayout';

test('what sticks is counted among the children that are there', async () => {
  await render(
    <StoreProvider store={createStore({ appName: 'Test' })}>
      <StickyLayout testID="layout">
        <Column />
        {null}
        <StickyLayoutElement />
        <StickyLayoutElement sticky={false} />
        <Column />
      </StickyLayout>
    </StoreProvider>,
  );
  // The null is dropped before counting, so the first sticky element has index 1 and not 2. The
  // one with `sticky={false}` is at index 2 and stays out.
  expect(screen.getByTestId('layout').props.stickyHeaderIndices).toEqual([1]);
});
