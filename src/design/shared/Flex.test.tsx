/*
 * Checks that `hide` and its `md` and `lg` forms each hold from their own width upwards, until a
 * form for a wider window overrides them.
 */
import { render, screen } from '@testing-library/react-native';
import { windowSizeFake } from '@/device/window-size/fake';
import { DimensionsProvider } from '@/services/view-helpers/DimensionsProvider';
import { Flex } from '../kelvora-ui/Flex';

test.each([
  [{ hide: true }, [false, false, false]],
  [{ mdHide: true }, [true, false, false]],
  [{ hide: true, lgHide: false }, [false, false, true]],
  [{ mdHide: true, lgHide: false }, [true, false, true]],
])('%j is displayed at 600, 700 and 1100: %j', async (props, expected) => {
  const shown: boolean[] = [];
  for (const width of [600, 700, 1100]) {
    windowSizeFake.resize({ width, height: 800 });
    await render(<Flex testID="box" {...props} />, { wrapper: DimensionsProvider });
    // Queries can leave out elements with `display: 'none'`, so hidden ones are asked for
    // explicitly.
    const { display } = screen.getByTestId('box', { includeHiddenElements: true }).props.style;
    shown.push(display !== 'none');
    // Each width starts from a fresh tree.
    await screen.unmount();
  }
  expect(shown).toEqual(expected);
});
