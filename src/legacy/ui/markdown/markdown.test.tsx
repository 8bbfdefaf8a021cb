/*
 * Checks first how a text is cut into runs, then how a bold run looks once it is drawn inside a
 * styled text. Expected runs are written in short, as a letter, a colon and the value.
 */
import { render, screen } from '@testing-library/react-native';
import { colors } from '../theme/colors';
import { MarkdownBodySmall } from './markdownTexts';
import { parseMarkdown } from './parseMarkdown';

const types = { b: 'bold-text', e: 'emphasized-text', p: 'plain-text' } as const;

test.each([
  ['', []],
  ['one', ['p:one']],
  ['one **two** three _four_', ['p:one ', 'b:two', 'p: three ', 'e:four']],
  ['snake_case_name', ['p:snake', 'e:case', 'p:name']],
  ['_a **b** c_', ['e:a **b** c']],
  ['**a _b** c_', ['b:a _b', 'p: c_']],
  ['****', ['b:']],
  ['**one\ntwo**', ['p:**one\ntwo**']],
])('%j is cut into %j', (text, runs) => {
  // "b:two" becomes a bold token with the value "two"; "b:" keeps its token, with nothing in it.
  const tokens = runs.map((run) => ({ type: types[run.charAt(0) as keyof typeof types], value: run.slice(2) }));
  expect(parseMarkdown(text)).toEqual(tokens);
});

test('bold words keep the look of their text', async () => {
  const text = 'one **two**';
  await render(<MarkdownBodySmall alert>{text}</MarkdownBodySmall>);
  expect(screen.getByText('one two')).toBeOnTheScreen();
  // The colour comes from `alert`, handed on to the run; only the font is the run's own.
  expect(screen.getByText('two')).toHaveStyle({ color: colors.red900, fontFamily: 'lato-black', fontSize: 14 });
});
