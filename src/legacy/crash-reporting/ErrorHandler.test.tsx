/*
 * Draws a throwing screen inside `ErrorHandler` with a real store and follows what happens: the
 * fatal error is raised, `onError` is told, the children get one more chance, and each failure is
 * reported. The reporting service is mocked, so the reports can be counted.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { createStore } from '../model/createStore';
import { StoreProvider, useSelector } from '../model/storeBindings';
import { ErrorHandler } from './ErrorHandler';

jest.mock('@/services/crash-reporting/captureSentryException');
const reported = jest.mocked(captureSentryException);

const error = new Error('broken screen');

/** Throws as long as nobody has raised the fatal error, or for ever. */
const Screen = ({ forEver }: { forEver: boolean }) => {
  // The key is the `errorContext` that `draw` passes; raising the fatal error is what lets the
  // second attempt succeed.
  const failed = useSelector((state) => state.getIn(['errors', 'requestMaker'])) === 'fatal';
  if (forEver || !failed) throw error;
  return <View accessibilityLabel="Something went wrong" />;
};

const draw = async (forEver: boolean, location = '/first') => {
  const store = createStore({ appName: 'Test' });
  const onError = jest.fn(async () => undefined);
  const tree = (at: string, broken: boolean) => (
    <StoreProvider store={store}>
      <ErrorHandler errorContext="requestMaker" location={at} onError={onError}>
        <Screen forEver={broken} />
      </ErrorHandler>
    </StoreProvider>
  );
  const { rerender } = await render(tree(location, forEver));
  // A move changes the location and mends the screen in one step, while the store keeps its fatal
  // error.
  return { move: () => rerender(tree('/second', false)), onError };
};

beforeEach(() => {
  reported.mockClear();
  // React logs errors that a boundary catches; this keeps them out of the test's output.
  jest.spyOn(console, 'error').mockReturnValue();
});
afterEach(() => jest.restoreAllMocks());

it('raises the error of its context, tells the caller and draws what takes the place of the screen', async () => {
  const { onError } = await draw(false);
  expect(await screen.findByLabelText('Something went wrong')).toBeOnTheScreen();
  expect(onError).toHaveBeenCalledWith({ details: expect.anything(), error });
  expect(reported).toHaveBeenCalledTimes(1);
  expect(reported.mock.lastCall?.[0]).toMatchObject({ error, options: { fingerprint: ['components'] } });
});

it('gives up on children that throw again, until the user is elsewhere', async () => {
  const { move, onError } = await draw(true);
  // Null because the second throw empties the boundary for good, as long as the location stays the
  // same.
  expect(screen.toJSON()).toBeNull();
  expect(onError).toHaveBeenCalledTimes(1);
  // One report for the first throw and one for the throw after the second chance, while the caller
  // hears of the first alone.
  expect(reported).toHaveBeenCalledTimes(2);

  await move();
  expect(await screen.findByLabelText('Something went wrong')).toBeOnTheScreen();
});

it('ends when the screen for failures fails as well', async () => {
  const onError = jest.fn();
  const Broken = () => {
    const [location, setLocation] = useState({});
    // Locations are compared by identity, so each new object is a move. If a move made by the
    // handler granted a fresh chance, throwing and moving would go on without end.
    onError.mockImplementation(() => setLocation({}));
    return (
      <ErrorHandler errorContext="requestMaker" location={location} onError={onError}>
        <Screen forEver />
      </ErrorHandler>
    );
  };
  await render(
    <StoreProvider store={createStore({ appName: 'Test' })}>
      <Broken />
    </StoreProvider>,
  );
  // Leaves real time for further rounds, which the count below would show.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.toJSON()).toBeNull();
  expect(onError).toHaveBeenCalledTimes(1);
});
