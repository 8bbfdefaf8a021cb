/*
 * Draws the text styles, translated texts, flags, colours and spacing helpers. Three modules are
 * imported whole and walked entry by entry, so a component added to one of them appears here by
 * itself. The price is a rule for those modules: each value they export must be a component that
 * works with the props given here.
 */
import { Column } from '../layout/boxes';
import { Divider } from '../layout/Divider';
import { Padding } from '../layout/Padding';
import * as visibility from '../layout/visibility';
import { ClickableTranslatedBody } from '../tap/clickableTexts';
import { type ColorName, colors } from '../theme/colors';
import { Translation } from '../typography/Translation';
import * as texts from '../typography/texts';
import * as translatedTexts from '../typography/translatedTexts';
import { Specimen } from './Specimen';

const { Body, BodySmall, Caption } = texts;
/**
 * Each name is set as a boolean prop on Body, so 'bold' renders it with bold true. The computed
 * key is typed loosely, so a misspelt name would still compile.
 */
const flags = ['accent', 'alert', 'secondary', 'success', 'warning', 'strikeThrough', 'disabled', 'bold'] as const;
/**
 * Long enough to be cut: ellipsis shows only on text that exceeds its line, which is why it isn't
 * tried on the short flag names.
 */
const long =
  'Una riga sola, tagliata alla fine quando il testo non ci sta: ecco perché questa frase è così lunga, e ancora di più.';

export const Texts = () => (
  <>
    <Specimen column title="Text styles">
      {Object.entries(texts).map(([name, Text]) => (
        <Text key={name}>{name}</Text>
      ))}
    </Specimen>
    <Specimen title="Translated">
      {Object.entries(translatedTexts).map(([name, Text]) => (
        <Text key={name} translationId="global.generic.youAreOffline" />
      ))}
      <ClickableTranslatedBody accent translationId="global.actions.close" />
      <Body alert>
        <Translation id="global.actions.close" />
      </Body>
    </Specimen>
    <Specimen title="Flags">
      {flags.map((flag) => (
        <Body key={flag} {...{ [flag]: true }}>
          {flag}
        </Body>
      ))}
      <Body ellipsis>{long}</Body>
    </Specimen>
    <Specimen title="Colours">
      {(Object.keys(colors) as ColorName[]).map((name) => (
        <Column key={name} align="center" grow={0}>
          <Column basis={32} grow={0} style={{ backgroundColor: colors[name], height: 32, width: 60 }} />
          <Caption>{name}</Caption>
        </Column>
      ))}
    </Specimen>
    <Specimen column title="Padding, Divider, visibility">
      <Divider colorName="blue300" />
      <Padding largePaddingLeft={96} mediumPaddingLeft={48} paddingLeft={8}>
        <BodySmall>{long}</BodySmall>
      </Padding>
      <Divider />
      {Object.entries(visibility).map(([name, Visible]) => (
        <Visible key={name}>
          <BodySmall>{name}</BodySmall>
        </Visible>
      ))}
    </Specimen>
  </>
);
