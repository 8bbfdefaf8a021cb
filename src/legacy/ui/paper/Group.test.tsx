/*
 * Draws one group of three labelled rows and an empty child, then checks the colours of the texts
 * and the number of lines.
 */
import { render, screen } from '@testing-library/react-native';
import { createStore } from '../../model/createStore';
import { StoreProvider } from '../../model/storeBindings';
import { colors } from '../theme/colors';
import { Body } from '../typography/texts';
import { Group, GroupLabel } from './Group';

const [plain, checked, ownLook] = ['plain', 'checked', 'ownLook'] as const;

test('lines stand between the rows, and the checked row stands out', async () => {
  await render(
    <StoreProvider store={createStore({ appName: 'Test' })}>
      <Group>
        <GroupLabel>
          <Body>{plain}</Body>
        </GroupLabel>
        <GroupLabel checked>
          <Body>{checked}</Body>
        </GroupLabel>
        {null}
        <GroupLabel checked>
          <Body accent={false}>{ownLook}</Body>
        </GroupLabel>
      </Group>
    </StoreProvider>,
  );
  // The last row is checked too, but its text brings its own `accent`, which wins over the one
  // from the row.
  for (const text of [plain, ownLook]) expect(screen.getByText(text)).toHaveStyle({ color: colors.blue900 });
  expect(screen.getByText(checked)).toHaveStyle({ color: colors.lightBlue900 });
  // A line is recognised by its basis of 1. `Children.toArray` drops the null, so three rows
  // remain, with two lines between them.
  const lines = screen.container.queryAll((element) => element.props.style?.[0]?.flexBasis === 1);
  expect(lines).toHaveLength(2);
});
