/*
 * Plays the native side of a map by hand: the fake's callbacks are called one after the other, and
 * the region, the circle and the loader are read in between. The second callback is what releases
 * all three at once.
 */
import { act, render, screen } from '@testing-library/react-native';
import { mapViewFake } from '@/device/map-view/fake';
import { GeoMap } from './GeoMap';
import { GeoMapRadius } from './GeoMapRadius';

// Loaders never rest.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const center = { lat: 45.46, lng: 9.19 };

test('the map moves, and takes its circle, once it has told its layout and that it is ready', async () => {
  const map = (zoom?: number) => (
    <GeoMap center={center} zoom={zoom}>
      <GeoMapRadius center={center} radius={3} />
    </GeoMap>
  );
  await render(map());
  await act(() => mapViewFake.shown?.onReady());
  expect(mapViewFake.shown?.region).toBeUndefined();
  expect(screen.queryByTestId('circle')).toBeNull();
  expect(screen.getByLabelText('Caricamento')).toBeOnTheScreen();

  await act(() => mapViewFake.shown?.onLayout());
  expect(mapViewFake.shown?.region).toMatchObject({ latitude: 45.46, longitude: 9.19 });
  // No zoom was given, so this is the delta of the default 11. Each step of zoom halves it: 13
  // below gives 0.1125 / 4 = 0.028125.
  expect(mapViewFake.shown?.region?.latitudeDelta).toBeCloseTo(0.1125);
  expect(screen.getByTestId('circle')).toHaveProp('radius', 3000);
  expect(screen.queryByLabelText('Caricamento')).toBeNull();

  await screen.rerender(map(13));
  expect(mapViewFake.shown?.region?.longitudeDelta).toBeCloseTo(0.028125);
});

test('an area without a limit has no circle', async () => {
  await render(<GeoMapRadius center={center} radius={0} />);
  expect(screen.toJSON()).toBeNull();
});
