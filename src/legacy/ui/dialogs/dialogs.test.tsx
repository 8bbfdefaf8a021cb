/*
 * Drives the dialogs, their toolbar and steps, and the template through the legacy store and
 * checks what is on the screen. `show` creates a new store for each call, puts the window's size
 * in it and renders the element inside the store and text providers. Tests then dispatch slice
 * actions, press buttons by their Italian names, and compare the screen with the dialog's id in
 * the store. The size is set before the first render, because it decides between the layouts of
 * phones and tablets.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { safeAreaFake } from '@/device/safe-area/fake';
import { IntlProvider } from '../../i18n/IntlProvider';
import { createStore, type LegacyStore } from '../../model/createStore';
import * as slice from '../../model/slices/dialog';
import { setKeyboard, setSize } from '../../model/slices/layout';
import { StoreProvider } from '../../model/storeBindings';
import { SafeArea } from '../layout/boxes';
import { Body } from '../typography/texts';
import { ConfirmDialog } from './ConfirmDialog';
import { Dialog, type ManagerProps } from './Dialog';
import { DialogContent } from './DialogContent';
import { DialogStep } from './DialogStep';
import { DialogToolbar } from './DialogToolbar';
import { Dialog as TemplateDialog } from './template/Dialog';

const open = (id: string, step?: string) => slice.setDialogState({ id, open: true, step });
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/**
 * Android's back key reaches a React Native `Modal` as `requestClose`. The event is fired on each
 * modal drawn; with none on the screen nothing happens.
 */
const pressBack = async () => {
  for (const modal of screen.container.queryAll(({ type }) => type === 'Modal')) await fireEvent(modal, 'requestClose');
};
const openId = (store: LegacyStore) => store.getState().get('ui').get('dialog').get('id');

const show = async (element: ReactNode, { height = 800, width = 360 } = {}) => {
  const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
  await store.dispatch(setSize({ screenHeight: height, screenWidth: width, windowHeight: height, windowWidth: width }));
  const within = (content: ReactNode) => (
    <StoreProvider store={store}>
      <IntlProvider>{content}</IntlProvider>
    </StoreProvider>
  );
  const { rerender } = await render(within(element));
  return {
    dispatch: (action: { type: string }) => act(() => store.dispatch(action)),
    // Renders nothing inside the same providers, so the dialog unmounts as if its screen had gone
    // while the store lives on and can still be asked for the open id.
    leave: () => rerender(within(null)),
    store,
  };
};

/**
 * Adds up the top padding of a box and of all its ancestors, up to the root, which has no parent.
 * Room given twice thus shows: with an inset of 47, two boxes that both pad would make 94.
 */
const roomAbove = (box: ReturnType<typeof screen.getByTestId> | null): number =>
  box ? Number(StyleSheet.flatten(box.props.style)?.paddingTop ?? 0) + roomAbove(box.parent) : 0;

const texts = { a: 'A', b: 'B', outside: 'outside' };

test('one dialog is open at a time, and each showing ends with one call of onClose', async () => {
  const onClose = jest.fn();
  const { dispatch, leave, store } = await show(
    <>
      <Dialog id="A" onClose={onClose}>
        <DialogToolbar id="A" />
        <Body>{texts.a}</Body>
      </Dialog>
      <Dialog id="B">
        <Body>{texts.b}</Body>
      </Dialog>
    </>,
  );
  await dispatch(open('A'));
  // A is still open, so this request must change nothing: A stays on the screen and B does not
  // take its place.
  await dispatch(open('B'));
  expect(screen.getByText(texts.a)).toBeOnTheScreen();
  expect(screen.queryByText(texts.b)).toBeNull();
  // `Dialog` answers the back key with `noop`, so neither the store nor `onClose` may notice it.
  await pressBack();
  expect(onClose).not.toHaveBeenCalled();
  await press('Chiudi');
  expect(screen.queryByText(texts.a)).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);

  // The second showing ends by unmounting instead of by the cross. It must free the store's id and
  // call `onClose` once more, which makes two calls in all.
  await dispatch(open('A'));
  await leave();
  expect(openId(store)).toBeUndefined();
  expect(onClose).toHaveBeenCalledTimes(2);
});

test('while a dialog loads, only its manager is there', async () => {
  const mounted = jest.fn();
  const Manager = ({ id, loading, unsetDialogLoading }: ManagerProps) => {
    useEffect(() => mounted('manager'), []);
    // The cleanup is returned only while loading, so it records 'loaded' at the moment `loading`
    // turns false.
    useEffect(() => {
      if (loading) return () => mounted('loaded');
    }, [loading]);
    return <Body onClick={() => unsetDialogLoading(id)}>{texts.outside}</Body>;
  };
  const Content = () => {
    useEffect(() => mounted('content'), []);
    return <Body>{texts.a}</Body>;
  };
  const { dispatch } = await show(
    <Dialog id="A" Manager={Manager}>
      <Content />
    </Dialog>,
  );
  await dispatch(open('A'));
  await dispatch(slice.setDialogLoading({ id: 'A', loading: true }));
  expect(screen.queryByText(texts.a)).toBeNull();
  expect(screen.getByLabelText('Caricamento')).toBeOnTheScreen();
  await userEvent.press(screen.getByText(texts.outside));
  expect(screen.getByText(texts.a)).toBeOnTheScreen();
  // 'manager' appears once because the manager stays mounted throughout. 'content' appears twice:
  // loading removes the content and its end mounts it anew, so any state held in it is lost.
  // 'loaded' comes before the second 'content' since React runs the cleanups of a commit before
  // its new effects.
  expect(mounted.mock.calls.flat()).toEqual(['manager', 'content', 'loaded', 'content']);
});

test('the arrow leads back one step, from steps that name the one before them', async () => {
  const { dispatch } = await show(
    <Dialog id="A">
      <DialogToolbar closable={false} id="A">
        <Body>{texts.outside}</Body>
      </DialogToolbar>
      <DialogStep name="first">
        <Body>{texts.a}</Body>
      </DialogStep>
      <DialogStep name="second" previous="first">
        <Body>{texts.b}</Body>
      </DialogStep>
      <DialogStep name="third" previous="second" />
    </Dialog>,
  );
  const go = (step: string) => dispatch(slice.setDialogCurrentStep({ id: 'A', step }));
  await dispatch(open('A', 'first'));
  expect(screen.getByText(texts.a)).toBeOnTheScreen();
  // The first step names no previous one and the toolbar is not closable, so the whole toolbar is
  // absent, its children included.
  expect(screen.queryByText(texts.outside)).toBeNull();
  await go('second');
  await go('third');
  await press('Indietro');
  expect(screen.getByText(texts.b)).toBeOnTheScreen();
  await press('Indietro');
  expect(screen.getByText(texts.a)).toBeOnTheScreen();
  // Back on the first step the toolbar must be gone again. `DialogStep` only ever writes a
  // previous step and never clears one, so this holds only if changing the current step drops the
  // old value.
  expect(screen.queryByText(texts.outside)).toBeNull();
});

// Each row gives the window, the properties, the keyboard's height and the expected part of the
// style. On a tablet 1000 high the limit is 500, or 420 with a keyboard of 400, while a fixed
// height gives 600. An undefined value means that the box must not set that style.
test.each([
  ['a phone', { height: 800, width: 360 }, {}, 0, { maxHeight: undefined, width: 360 }],
  ['a tablet', { height: 1000, width: 700 }, {}, 0, { height: undefined, maxHeight: 500, width: 600 }],
  ['a tablet with its keyboard open', { height: 1000, width: 700 }, {}, 400, { maxHeight: 420 }],
  ['a tablet, at a fixed height', { height: 1000, width: 700 }, { fixedHeight: true }, 0, { height: 600 }],
])('the size of the box on %s', async (_name, window, props, keyboardHeight, style) => {
  const { dispatch } = await show(
    <DialogContent {...props}>
      <Body>{texts.a}</Body>
    </DialogContent>,
    window,
  );
  // In a browser the keyboard is open without any height.
  await dispatch(setKeyboard({ height: keyboardHeight, open: true }));
  // The box is found as the parent of the text, so an extra view drawn between the two would make
  // this look at the wrong element.
  expect(screen.getByText(texts.a).parent).toHaveStyle(style);
});

// The last column is the expected room above the content. The inner `SafeArea` stands within the
// dialog's own handling of the inset: on a phone the sum must be 47 and not 94, on a tablet 0, as
// the box does not reach the status bar.
test.each([
  ['a phone', Dialog, 360, 47],
  ['a phone', TemplateDialog, 360, 47],
  ['a tablet', Dialog, 700, 0],
  ['a tablet', TemplateDialog, 700, 0],
])('the content keeps clear of the status bar of %s, and only once', async (_name, AnyDialog, width, height) => {
  safeAreaFake.insets = { top: 47, right: 0, bottom: 0, left: 0 };
  const { dispatch } = await show(
    <AnyDialog id="A">
      <SafeArea testID="content" />
    </AnyDialog>,
    { width },
  );
  await dispatch(open('A'));
  expect(roomAbove(screen.getByTestId('content'))).toBe(height);
});

// Cancelling and confirming leave the dialog open, so closing it after them is up to the caller.
// Only the cross closes it.
test('the buttons of a confirmation only call back', async () => {
  const calls = { onCancel: jest.fn(), onClose: jest.fn(), onOk: jest.fn() };
  const { dispatch } = await show(
    <ConfirmDialog {...calls} id="A" okValue="global.actions.delete">
      <Body>{texts.a}</Body>
    </ConfirmDialog>,
  );
  await dispatch(open('A'));
  await press('Annulla');
  await press('Elimina');
  expect(screen.getByText(texts.a)).toBeOnTheScreen();
  await press('Chiudi');
  expect(screen.queryByText(texts.a)).toBeNull();
  for (const call of Object.values(calls)) expect(call).toHaveBeenCalledTimes(1);
});

describe('the template', () => {
  const windows = { phone: { width: 360 }, tablet: { width: 700 } };

  // The first dialog is not `dismissable`, so the back key leaves it open; the second is, and
  // closes in both layouts.
  test.each(['phone', 'tablet'] as const)('closes by the back key of a %s only if it may', async (window) => {
    const onClose = jest.fn();
    const { dispatch, store } = await show(
      <>
        <TemplateDialog id="strict" onClose={onClose}>
          <Body>{texts.a}</Body>
        </TemplateDialog>
        <TemplateDialog animated dismissable id="soft" onClose={() => onClose(openId(store))}>
          <Body>{texts.b}</Body>
        </TemplateDialog>
      </>,
      windows[window],
    );
    await dispatch(open('strict'));
    await pressBack();
    expect(openId(store)).toBe('strict');
    // Closed through the store and not by the user, so this must not run `onClose`; the list of
    // calls below would otherwise be longer.
    await dispatch(slice.setDialogState({ id: 'strict', open: false }));
    await dispatch(open('soft'));
    await pressBack();
    expect(screen.queryByText(texts.b)).toBeNull();
    // By then the dialog is closed.
    expect(onClose.mock.calls).toEqual([[undefined]]);
  });

  test('on a tablet a touch beside the box closes it, a touch in it does not', async () => {
    const { dispatch, store } = await show(
      <TemplateDialog dismissable id="soft">
        <Body>{texts.b}</Body>
      </TemplateDialog>,
      windows.tablet,
    );
    await dispatch(open('soft'));
    await userEvent.press(screen.getByText(texts.b));
    expect(openId(store)).toBe('soft');
    // The area beside the box is the only button here. It is hidden from screen readers, so the
    // query has to include hidden elements to find it.
    await userEvent.press(screen.getByRole('button', { includeHiddenElements: true }));
    expect(openId(store)).toBeUndefined();
  });

  // Unlike `Dialog`, the template releases its id on unmounting without calling `onClose`, which
  // it keeps for closing by the user.
  test('lets others open when its screen goes away', async () => {
    const onClose = jest.fn();
    const { dispatch, leave, store } = await show(<TemplateDialog id="soft" onClose={onClose} />);
    await dispatch(open('soft'));
    await leave();
    expect(openId(store)).toBeUndefined();
    expect(onClose).not.toHaveBeenCalled();
  });
});
