/*
 * Renders icons, an illustration and a payment card, and checks the props that arrive in the
 * rendered tree.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { colors } from '../ui/theme/colors';
import { VisaCreditCardIllustration } from './creditCards';
import { AngleIcon, CheckboxIcon, CloseCircleFilledIcon } from './icons';
import { TipSuggestionIllustration } from './illustrations/TipSuggestionIllustration';

/**
 * Only the part of the rendered tree that these tests read.
 */
type Element = { children: Element[]; props: Record<string, unknown> };

/**
 * `screen` shows the latest render, so the tree is read right after it. The cast assumes a single
 * root element.
 */
const draw = async (drawing: ReactElement): Promise<Element> => {
  await render(drawing);
  return screen.toJSON() as unknown as Element;
};

// Without `rotate` the second style is `false`, not a turn by 0 degrees.
test('an icon fills a square, which is turned only if it is asked to', async () => {
  const still = await draw(<CheckboxIcon fill="red" size={16} />);
  expect(still.props.style).toContainEqual([{ height: 16, width: 16 }, false]);
  expect(still.children[0]?.props).toMatchObject({ height: 16, viewBox: '0 0 15 14', width: 16 });
  const turned = await draw(<CheckboxIcon fill="red" rotate={90} size={16} />);
  expect(turned.props.style).toContainEqual([{ height: 16, width: 16 }, { transform: [{ rotate: '90deg' }] }]);
});

// The fills come in painting order, so the badge's white disc precedes its coloured one.
test('the chevron takes the name of a colour, other icons its value', async () => {
  const fills = ({ children: [canvas] }: Element) => canvas?.children.map(({ props }) => props.fill);
  expect(fills(await draw(<AngleIcon fill="blue600" size={16} />))).toEqual([colors.blue600]);
  expect(fills(await draw(<CloseCircleFilledIcon fill="red" size={16} />))).toEqual(['white', 'red']);
});

// Unlike an icon, the card takes height and width separately.
test('an illustration has its own size, a payment card the size that it is given', async () => {
  const tip = await draw(<TipSuggestionIllustration />);
  expect(tip.props).toMatchObject({ height: 32, viewBox: '0 0 24 24', width: 32 });
  const card = await draw(<VisaCreditCardIllustration height={40} width={96} />);
  expect(card.props).toMatchObject({ height: 40, viewBox: '0 0 32 32', width: 96 });
});
